import type { ExpoConfig } from 'expo/config'
import manifest from './src/utils/manifest.json'

// Scripts over the air are taken only with a signature: an address without a certificate switches nothing on.
const UPDATES_URL = process.env.UPDATES_URL
const UPDATES_CERTIFICATE = process.env.UPDATES_CERTIFICATE
const updates: ExpoConfig['updates'] =
  UPDATES_URL && UPDATES_CERTIFICATE
    ? {
        url: UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false }

const green = '#00594c'

const config: ExpoConfig = {
  name: manifest.displayName,
  slug: manifest.name,
  version: manifest.version,
  scheme: 'fernhall',
  orientation: 'default',
  icon: './assets/icon.png',
  userInterfaceStyle: 'automatic',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  ios: { bundleIdentifier: 'com.fernhall.app', supportsTablet: true },
  android: {
    package: 'com.fernhall.app',
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: green },
  },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-secure-store',
    ['expo-splash-screen', { image: './assets/icon.png', backgroundColor: green }],
    '@sentry/react-native',
  ],
}
export default config
