const { spawnSync } = require('node:child_process');

const answers = (command) => command && spawnSync(command, ['--version'], { stdio: 'ignore' }).status === 0;

/** The browser without windows, in which a journey takes a third of the work. */
const light = 'chromium-headless-shell';

/** The browser that journeys run in: a named one, one on the PATH, or nothing, which means the tool's own. */
exports.chromium = () => {
  const command = [process.env.CHROME_PATH, light, 'chromium', 'chromium-browser', 'google-chrome'].find(answers);
  if (!command) return undefined;
  return spawnSync('sh', ['-c', `command -v "${command}"`], { encoding: 'utf8' }).stdout.trim() || command;
};

exports.hasLightChromium = () => Boolean(process.env.CHROME_PATH) || answers(light);
