// Tells the bundler what is no part of a build of one brand. Plain CommonJS, like its neighbours.
const path = require('node:path');

const sources = path.join(__dirname, '../src');

/** A firm's own files and folders bear its name, or its number as a client. */
const firms = { ombra: 'OMBRA', corvel: '32860', 30526: '30526' };

const withoutEnding = (name) => name.replace(/\..*$/, '');

/** Whether a file is another firm's, or shows the widgets with sample data. */
function isLeftOut(file, { client }) {
  const place = path.relative(sources, file).split(path.sep).map(withoutEnding);
  return (
    place.join('/').startsWith('screens/catalogue/') || place.some((name) => name in firms && firms[name] !== client)
  );
}

/** Leaves such files empty. Nothing of a build of one brand comes to use them. */
const withOwnParts = (brand) => (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return found.type === 'sourceFile' && isLeftOut(found.filePath, brand) ? { type: 'empty' } : found;
};

module.exports = { isLeftOut, withOwnParts };
