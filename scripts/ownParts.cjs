// Tells the bundler what is part of a build, and what is not. Plain CommonJS, like its neighbours.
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

/**
 * Takes the brands from this build's own file, and leaves out what is no part of a build of one brand: nothing there
 * comes to use it.
 */
const withOwnParts =
  ({ file, onlyBrand }) =>
  (context, name, platform) => {
    if (name === './brands.generated.json') return { type: 'sourceFile', filePath: file };
    const found = context.resolveRequest(context, name, platform);
    const isOut = onlyBrand && found.type === 'sourceFile' && isLeftOut(found.filePath, onlyBrand);
    return isOut ? { type: 'empty' } : found;
  };

module.exports = { isLeftOut, withOwnParts };
