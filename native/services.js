const { existsSync } = require('node:fs')
const { join } = require('node:path')

// Which outside services a build holds. Without a service's key its library is neither linked nor bundled, and its
// calls go to the sandbox's record, if anywhere.

const environment = process.env.FERNHALL_ENV ?? 'development'
const settings = require(`../config/${environment}.json`)

const isHere = (file) => existsSync(join(__dirname, '..', file))
const hasKey = (name) => Boolean(settings[name]) && settings[name] !== 'sandbox'

/** The analytics service has files in place of keys, one for each system. */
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
  // Its vendor lets customers alone install it, so it is no dependency: see docs/phones.md.
  '@braze/react-native-sdk':
    hasKey('BRAZE_API_KEY') && isHere('node_modules/@braze/react-native-sdk/package.json'),
}

module.exports = {
  googleFiles,
  settings,
  libraries,
  absent: Object.keys(libraries).filter((name) => !libraries[name]),
}
