// Writes the page in which the app draws its charts: one text with the few pieces of the charting library that are
// used. Plain CommonJS and without waiting, because the bundler's configuration calls it.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const folder = path.join(root, 'src/components/chart');
const output = path.join(folder, 'page.generated.json');

const filesBelow = (place) =>
  fs.statSync(place).isDirectory()
    ? fs.readdirSync(place).flatMap((name) => filesBelow(path.join(place, name)))
    : [place];

/** What the page is made of, as one short text. */
function stateOfSources() {
  const hash = createHash('sha256');
  for (const name of ['echarts', 'esbuild']) hash.update(require(`${name}/package.json`).version);
  for (const file of [path.join(__dirname, 'charts.cjs'), ...filesBelow(folder)]) {
    if (!/\.(generated|test)\./.test(file)) hash.update(fs.readFileSync(file));
  }
  return hash.digest('hex');
}

function buildPage() {
  const { outputFiles } = require('esbuild').buildSync({
    entryPoints: ['index.css', 'index.ts'].map((name) => path.join(folder, 'page', name)),
    outdir: folder,
    loader: { '.ttf': 'dataurl' },
    bundle: true,
    minify: true,
    write: false,
    target: 'es2020',
    legalComments: 'none',
  });
  const [style, script] = ['.css', '.js'].map((end) => outputFiles.find((file) => file.path.endsWith(end)).text);
  // Whatever else should ever get into the page as a script does not run.
  const mark = createHash('sha256').update(script).digest('base64');
  return fs
    .readFileSync(path.join(folder, 'page/index.html'), 'utf8')
    .replace('sha256-', `sha256-${mark}`)
    .replace('<style></style>', () => `<style>${style}</style>`)
    .replace('<script></script>', () => `<script>${script}</script>`);
}

/** Does nothing while the written page is that of the present sources. */
function writeCharts() {
  const state = stateOfSources();
  if (fs.existsSync(output) && fs.readFileSync(output, 'utf8').startsWith(`{"state":"${state}"`)) return;
  // Several builds may run at once, and none may read half a page.
  const draft = `${output}.${process.pid}`;
  fs.writeFileSync(draft, JSON.stringify({ state, page: buildPage() }));
  fs.renameSync(draft, output);
}

module.exports = { writeCharts };
