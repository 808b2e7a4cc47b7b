const { chosenBrand, readBrand } = require('./scripts/brands.cjs');
const { version } = require('./package.json');

const brand = readBrand(chosenBrand());

/** What the phone and the store know of this build; the rest of the brand travels inside the bundle. */
module.exports = {
  name: brand.displayName,
  slug: brand.slug,
  scheme: brand.slug.replace(/-/g, ''),
  version,
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: brand.bundleId, supportsTablet: true },
  android: { package: brand.bundleId, permissions: ['POST_NOTIFICATIONS'] },
  web: { bundler: 'metro', output: 'single', name: brand.displayName },
  plugins: [
    ['expo-camera', { cameraPermission: 'Your camera takes the photos and the video that identify you.' }],
    ['expo-location', { locationWhenInUsePermission: 'Video KYC has to record where it takes place.' }],
    ['expo-local-authentication', { faceIDPermission: 'Face ID opens the app without your PIN.' }],
    'expo-notifications',
    'expo-font',
  ],
};
