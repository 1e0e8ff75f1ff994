import type { ExpoConfig } from 'expo/config'
import { askedSchemes } from './native/askedSchemes'
import { privacyManifests } from './native/ios'
import { buildProperties, googleServicesFile, withNativeChanges } from './native/projects'
import { libraries } from './native/services'
import manifest from './src/platform/manifest.json'

const UPDATES_URL = process.env.UPDATES_URL
const UPDATES_CERTIFICATE = process.env.UPDATES_CERTIFICATE
if (!UPDATES_URL !== !UPDATES_CERTIFICATE)
  throw new Error(
    'Over-the-air updates must be signed: set both UPDATES_URL and UPDATES_CERTIFICATE, or neither.',
  )

const updates: ExpoConfig['updates'] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        url: UPDATES_URL,
        // The app looks for updates itself, unless one has ended it at its start.
        checkAutomatically: 'ON_ERROR_RECOVERY',
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false }

/**
 * Links to these sites ("www.example.com,…") open in the app. Each site must list the app in its /.well-known/, or the
 * system opens its links in the browser.
 */
const sites: string[] | undefined = process.env.SITE_HOSTS?.split(',')

/** The names are those inside the font files, because iOS looks fonts up by them. */
const fonts = [
  { name: 'Jost-Medium', weight: 500, file: '500Medium/Jost_500Medium.ttf' },
  { name: 'Jost-Bold', weight: 700, file: '700Bold/Jost_700Bold.ttf' },
].map(({ file, ...font }) => ({ ...font, path: `./node_modules/@expo-google-fonts/jost/${file}` }))

/** The app stores tell builds apart by this number. Android's store refuses a number lower than the one it has. */
const buildNumber = process.env.BUILD_NUMBER

const green = '#00594c'
const id = 'com.fernhall.app'

const config: ExpoConfig = {
  name: manifest.displayName,
  slug: manifest.name,
  version: manifest.version,
  // The second scheme belongs to the session-replay service.
  scheme: ['fernhall', `cs-${id}`],
  orientation: 'default',
  icon: './assets/icon.png',
  userInterfaceStyle: 'automatic',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  // These values go into each over-the-air update, and from there into its crash reports.
  extra: { updateLabel: process.env.UPDATE_LABEL, updateDescription: process.env.UPDATE_DESCRIPTION },
  ios: {
    bundleIdentifier: id,
    appleTeamId: process.env.APPLE_TEAM_ID,
    buildNumber,
    associatedDomains: sites?.map((host) => `applinks:${host}`),
    supportsTablet: true,
    // Without this the App Store asks at each upload. The app uses only the system's encryption and HTTPS.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: googleServicesFile?.ios,
    privacyManifests,
    infoPlist: {
      LSApplicationQueriesSchemes: askedSchemes,
      // The favourites exist only on the device, so they have to get to a new one with its backup.
      RCTAsyncStorageExcludeFromBackup: false,
      CFBundleAllowMixedLocalizations: true,
      // Otherwise the navigation library chooses the colour of the status bar, and ours is ignored.
      UIViewControllerBasedStatusBarAppearance: false,
      // A long press on an image in a web page offers to save it, which crashes the app without this text.
      NSPhotoLibraryAddUsageDescription: 'This way you keep a picture on your phone.',
      // Only the feedback form asks for it, but Apple refuses every upload without this text, because several libraries
      // link the calls.
      NSPhotoLibraryUsageDescription: 'This way you add a picture to your feedback.',
    },
  },
  locales: {
    // An iPhone offers the app in English only if there is a file for it. All other English texts are given above and below.
    en: { ios: { CFBundleDisplayName: manifest.displayName } },
    nl: {
      ios: {
        NSCameraUsageDescription: 'Zo scan je de streepjescode van een product.',
        NSLocationWhenInUseUsageDescription: 'Zo vinden we winkels en adressen bij jou in de buurt.',
        NSMicrophoneUsageDescription: 'Zo heeft een video die je opneemt ook geluid.',
        NSMotionUsageDescription:
          'Fernhall gebruikt je bewegingsgegevens niet. Ook zonder vind je winkels bij jou in de buurt.',
        NSPhotoLibraryAddUsageDescription: 'Zo bewaar je een afbeelding op je telefoon.',
        NSPhotoLibraryUsageDescription: 'Zo voeg je een afbeelding toe aan je feedback.',
        NSUserTrackingUsageDescription: 'Zo laten we je aanbiedingen zien die bij je passen.',
      },
    },
  },
  android: {
    package: id,
    // native/android.js says what goes into a backup.
    allowBackup: true,
    versionCode: buildNumber ? Number(buildNumber) : undefined,
    googleServicesFile: googleServicesFile?.android,
    // The template and the file-system package request these. Development builds show their error overlay anyway.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      // Only the attribution service needs the advertising id.
      ...(libraries['react-native-appsflyer'] ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    intentFilters: sites?.map((host) => ({
      action: 'VIEW',
      category: ['BROWSABLE', 'DEFAULT'],
      autoVerify: true,
      data: { scheme: 'https', host },
    })),
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: green },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: [
    // The app speaks only languages that run from left to right. On an Arabic phone it would otherwise be mirrored.
    ['expo-localization', { supportsRTL: false }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    // Otherwise a press on the app's icon closes Android's sign-in page, which lies above the app.
    ['expo-web-browser', { experimentalLauncherActivity: true }],
    [
      'expo-font',
      {
        ios: { fonts: fonts.map(({ path }) => path) },
        android: {
          // For shoppers who want bold text, Android takes a heavier font of the same family. If there is none, or if
          // the weight is not the font's own, it thickens the letters itself.
          fonts: fonts.map(({ name, weight: lightest }) => ({
            fontFamily: name,
            fontDefinitions: fonts
              .filter(({ weight }) => weight >= lightest)
              .map(({ path, weight }) => ({ path, weight })),
          })),
        },
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'This way you scan the barcode of a product.',
        // Web pages can record a video, and the permission prompt crashes the app without this text.
        microphonePermission: 'This way a video that you record has sound.',
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'This way we find stores and addresses near you.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        // The app never asks for it, but the library links the calls, and Apple refuses such an upload without a text.
        motionUsagePermission:
          'Fernhall does not use your motion data. You can find stores near you without it.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This way we show you offers that are more to your taste.' },
    ],
    // A wrong key leaves Android's maps empty, but a missing key crashes the app.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.ANDROID_MAPS_KEY || 'none' }],
    ['expo-notifications', { icon: './assets/notification.png', color: green }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 180,
        backgroundColor: '#ffffff',
        dark: { image: './assets/splash-dark.png', backgroundColor: '#1c1d23' },
      },
    ],
    ['@sentry/react-native', { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT }],
    buildProperties,
  ],
}
export default withNativeChanges(config)
