const { existsSync } = require('node:fs')
const { join } = require('node:path')

// This file decides which outside services a build contains. Without a service's key its library is neither linked nor
// bundled, and the app's calls to it are at most recorded by the sandbox.

const environment = process.env.FERNHALL_ENV ?? 'development'
const settings = require(`../config/${environment}.json`)

const isHere = (file) => existsSync(join(__dirname, '..', file))
const hasKey = (name) => Boolean(settings[name]) && settings[name] !== 'sandbox'

/** The analytics service has one configuration file per platform instead of a key. */
const googleFiles = {
  ios: `./config/${environment}/GoogleService-Info.plist`,
  android: `./config/${environment}/google-services.json`,
}
const hasAnalytics = Object.values(googleFiles).every(isHere)

const libraries = {
  '@react-native-firebase/app': hasAnalytics,
  '@react-native-firebase/analytics': hasAnalytics,
  'react-native-appsflyer': hasKey('APPS_FLYER_DEV_KEY'),
  '@contentsquare/react-native-bridge': settings.ENABLE_SESSION_REPLAY === 'true',
  'usabilla-react-native': hasKey('USABILLA_KEY'),
  // Only the vendor's customers may install this library, so it is not a dependency: see docs/phones.md.
  '@braze/react-native-sdk':
    hasKey('BRAZE_API_KEY') && isHere('node_modules/@braze/react-native-sdk/package.json'),
}

module.exports = {
  environment,
  googleFiles,
  settings,
  libraries,
  absent: Object.keys(libraries).filter((name) => !libraries[name]),
}
