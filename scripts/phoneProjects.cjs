// The android and ios projects are one brand's each, but Gradle and Xcode bundle the app's script by themselves, where
// nobody names the brand. So each project keeps what it was made for. Plain CommonJS, like its neighbours.
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const memory = 'brand.json';

/** What of a phone's build runs in this process, if any does. */
function phoneBuildOf(words, env) {
  const line = words.join(' ');
  const isInside = /\bexport:embed\b|\bgetAppConfig\.js\b/.test(line);
  const [, started] = line.match(/\brun:(android|ios)\b/) ?? [];
  if (!isInside && !started) return;
  const [, asked] = line.match(/--platform (android|ios)\b/) ?? [];
  return {
    platform: started ?? asked ?? (env.CONFIGURATION_BUILD_DIR ? 'ios' : 'android'),
    isInside,
    isRelease: /--dev false\b|--(configuration|variant) \S*release/i.test(line),
  };
}

const phoneBuild = phoneBuildOf(process.argv, process.env);

/** What the project that is being built was made for: its brand and the KYC login. */
function madeFor() {
  const file = phoneBuild && path.join(root, phoneBuild.platform, memory);
  return file && fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')) : undefined;
}

const remember = (folder, made) => fs.writeFileSync(path.join(folder, memory), `${JSON.stringify(made, null, 2)}\n`);

/** The brand of the script inside a project: the project's own. One that was asked for has to be the same. */
function brandOfProject(asked, build = phoneBuild, made = madeFor()) {
  if (!build || (!made && !build.isInside)) return { brand: asked };
  const { platform } = build;
  const again = (brand) => `run "BRAND=${brand} npx expo prebuild --clean" first.`;
  if (!made) return { mistake: `The ${platform} project does not say whose app it is: ${again(asked ?? '<name>')}` };
  if (asked && asked !== made.brand) {
    return { mistake: `The ${platform} project was made for ${made.brand}, not for ${asked}: ${again(asked)}` };
  }
  return { brand: made.brand };
}

module.exports = { brandOfProject, madeFor, phoneBuild, phoneBuildOf, remember };
