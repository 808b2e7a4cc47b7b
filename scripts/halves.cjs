// Writes a file whose types hold only when the browser half of each module in src/platform offers all that the phone's
// does, in the phone's types. `npm test` checks it with all others. Plain CommonJS, like its neighbours.
const fs = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '../src/platform');
const output = path.join(folder, 'halves.generated.ts');

function writeHalves() {
  const names = fs.readdirSync(folder).flatMap((file) => file.match(/^(\w+)\.web\.tsx?$/)?.[1] ?? []);
  const lines = names.map(
    (name) => `import * as ${name} from './${name}.web';\n${name} satisfies typeof import('./${name}');\n`,
  );
  const content = lines.join('');
  if (!fs.existsSync(output) || fs.readFileSync(output, 'utf8') !== content) fs.writeFileSync(output, content);
}

module.exports = { writeHalves };
