const { getDefaultConfig } = require('expo/metro-config');

const { writeBrands } = require('./scripts/brands.cjs');
const { writeCharts } = require('./scripts/charts.cjs');
const { withOwnParts } = require('./scripts/ownParts.cjs');

const brands = writeBrands();
writeCharts();

const config = getDefaultConfig(__dirname);

config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.resolver.assetExts = config.resolver.assetExts.filter((extension) => extension !== 'svg');
config.resolver.sourceExts = [...config.resolver.sourceExts, 'svg'];
config.resolver.resolveRequest = withOwnParts(brands);

module.exports = config;
