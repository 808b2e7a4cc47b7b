// Plain CommonJS: the app's configuration calls it.
const { Buffer } = require('node:buffer');
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const { PNG } = require('pngjs');

const root = path.join(__dirname, '..');

/** The white sign that stands on every brand's colour; see-through around it. */
const mark = './src/assets/images/app/mark.png';

const partsOf = (colour) => [...Buffer.from(colour.slice(1), 'hex')];

/** Writes the sign on its colour, for the phones that take no sign of its own, and returns the picture's place. */
function writeIcon(colour) {
  const sign = fs.readFileSync(path.join(root, mark));
  const icon = `./.expo/icon-${createHash('md5').update(colour).update(sign).digest('hex')}.png`;
  const file = path.join(root, icon);
  if (fs.existsSync(file)) return icon;
  const ground = partsOf(colour);
  const picture = PNG.sync.read(sign);
  for (let at = 0; at < picture.data.length; at += 4) {
    const cover = picture.data[at + 3] / 255;
    ground.forEach((part, index) => {
      picture.data[at + index] = Math.round(255 * cover + part * (1 - cover));
    });
    picture.data[at + 3] = 255;
  }
  fs.mkdirSync(path.dirname(file), { recursive: true });
  fs.writeFileSync(file, PNG.sync.write(picture, { colorType: 2 }));
  return icon;
}

/** A brand's colour as ink on white: itself, or as much darker as it takes to be read, by the light that the eye gets. */
function inkOf(colour) {
  const parts = partsOf(colour);
  const light = parts.reduce((sum, part, index) => sum + [0.2126, 0.7152, 0.0722][index] * (part / 255) ** 2.2, 0);
  const share = Math.min(1, (0.18 / light) ** (1 / 2.2));
  return `#${Buffer.from(parts.map((part) => part * share)).toString('hex')}`;
}

module.exports = { inkOf, mark, writeIcon };
