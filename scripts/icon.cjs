// Plain CommonJS: the app's configuration calls it.
const fs = require('node:fs');
const path = require('node:path');

const { PNG } = require('pngjs');

const root = path.join(__dirname, '..');

/** The white sign that stands on every brand's colour; see-through around it. */
const mark = './src/assets/images/app/mark.png';

/** Writes the sign on its colour, for the phones that take no sign of its own, and returns the picture's place. */
function writeIcon(colour) {
  const icon = `./.expo/icon-${colour.slice(1)}.png`;
  const file = path.join(root, icon);
  if (fs.existsSync(file)) return icon;
  const ground = [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));
  const picture = PNG.sync.read(fs.readFileSync(path.join(root, mark)));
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
  const parts = [...Buffer.from(colour.slice(1), 'hex')];
  const light = parts.reduce((sum, part, index) => sum + [0.2126, 0.7152, 0.0722][index] * (part / 255) ** 2.2, 0);
  const share = Math.min(1, (0.18 / light) ** (1 / 2.2));
  return `#${Buffer.from(parts.map((part) => part * share)).toString('hex')}`;
}

module.exports = { inkOf, mark, writeIcon };
