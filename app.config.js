const { withAndroidStyles, withDangerousMod, withGradleProperties } = require('expo/config-plugins');

const { channelLogin, chosenBrand, readBrand, schemeOf } = require('./scripts/brands.cjs');
const { inkOf, mark, writeIcon } = require('./scripts/icon.cjs');
const { remember } = require('./scripts/phoneProjects.cjs');
const { withLinksUsedOnce } = require('./scripts/startLinks.cjs');
const { version } = require('./package.json');

const brand = readBrand(chosenBrand());
const { primaryColor } = brand.colors;

/** A store takes each upload under a higher number than the last. */
const buildNumber = process.env.BUILD_NUMBER || '1';
if (!/^[1-9]\d{0,8}$/.test(buildNumber))
  throw new Error(`BUILD_NUMBER is "${buildNumber}": it must be a whole number.`);

const whyCamera = 'Your camera takes the photos and the video that identify you.';
const whyMicrophone = 'The video that identifies you is recorded with your voice.';
const whyFace = 'Face ID opens the app without your PIN.';
const whereKYC = 'Video KYC has to record where it takes place.';
/** Nothing of ours asks, but a library in the build can. */
const whyMotion = 'You can say no: the app does not need your movements.';

/**
 * The app has one look: the phone's dark mode leaves it alone, the phone's own dialogs take the brand's colour, and the
 * screen stays white until the first picture stands.
 */
const withOneLook = (config) =>
  withAndroidStyles(config, ({ modResults, ...others }) => {
    const styleOf = (name) => modResults.resources.style.find((style) => style.$.name === name);
    styleOf('AppTheme').$.parent = 'Theme.AppCompat.Light.NoActionBar';
    styleOf('AppTheme').item.push({ $: { name: 'colorAccent' }, _: inkOf(primaryColor) });
    styleOf('Theme.App.SplashScreen').item = [{ $: { name: 'android:windowBackground' }, _: '@android:color/white' }];
    return { modResults, ...others };
  });

/** Android's store would be full at 6 MB, which the reports of a few large families take. */
const withRoomForReports = (config) =>
  withGradleProperties(config, ({ modResults, ...others }) => ({
    modResults: [...modResults, { type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '500' }],
    ...others,
  }));

const withMemoryOfBrand = (config) =>
  ['android', 'ios'].reduce(
    (changed, platform) =>
      withDangerousMod(changed, [
        platform,
        (project) => {
          remember(project.modRequest.platformProjectRoot, { brand: chosenBrand(), channelLogin: channelLogin() });
          return project;
        },
      ]),
    config,
  );

/** What the phone and the store know of this build; the rest of the brand travels inside the bundle. */
module.exports = {
  name: brand.displayName,
  slug: brand.slug,
  scheme: schemeOf(brand),
  version,
  icon: writeIcon(primaryColor),
  primaryColor,
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: brand.bundleId,
    buildNumber,
    supportsTablet: true,
    requireFullScreen: true,
    // Connections and sign-in alone are encrypted: the store wants no papers for that.
    config: { usesNonExemptEncryption: false },
    infoPlist: { NSPhotoLibraryAddUsageDescription: 'You may save pictures of pages that you visit in the app.' },
  },
  android: {
    package: brand.bundleId,
    versionCode: Number(buildNumber),
    adaptiveIcon: { foregroundImage: mark, monochromeImage: mark, backgroundColor: primaryColor },
    permissions: ['POST_NOTIFICATIONS', 'MODIFY_AUDIO_SETTINGS'],
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    // A copy of the session must not travel to the investor's cloud and next phone.
    allowBackup: false,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
  },
  web: { bundler: 'metro', output: 'single', name: brand.displayName },
  plugins: [
    ['expo-camera', { cameraPermission: whyCamera, microphonePermission: whyMicrophone }],
    [
      'expo-image-picker',
      {
        photosPermission: 'You may choose photos of your papers from your gallery.',
        cameraPermission: whyCamera,
        microphonePermission: whyMicrophone,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whereKYC,
        locationAlwaysPermission: whereKYC,
        locationAlwaysAndWhenInUsePermission: whereKYC,
        motionUsagePermission: whyMotion,
      },
    ],
    ['expo-local-authentication', { faceIDPermission: whyFace }],
    // Also keeps the session out of what an Android phone hands over to the next one.
    ['expo-secure-store', { faceIDPermission: whyFace }],
    ['expo-notifications', { icon: mark, color: primaryColor }],
    'expo-font',
    withOneLook,
    withRoomForReports,
    withLinksUsedOnce,
    withMemoryOfBrand,
  ],
};
