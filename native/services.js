const { existsSync } = require('node:fs')
const { join } = require('node:path')
const madeUp = require('../config/sandbox.json')
const { dependencies } = require('../package.json')

// This file decides which outside services a build contains. Without a service's keys its library is neither linked nor
// bundled, and the app's calls to it are at most recorded by the sandbox.

const environment = process.env.FERNHALL_ENV ?? 'development'
const settings = require(`../config/${environment}.json`)

// The app compares some of these values with "true", and would take a plain true for false.
const unquoted = Object.keys(settings).find((key) => typeof settings[key] !== 'string')
if (unquoted) throw new Error(`The value of ${unquoted} in config/${environment}.json needs quotation marks.`)

const isHere = (file) => existsSync(join(__dirname, '..', file))
const isGiven = (key) => Boolean(settings[key]) && settings[key] !== madeUp[key]

/**
 * Tells whether a build contains a service. Nobody notices a service that an app lacks, so a service that has only some
 * of what it needs stops the build.
 */
function hasAll(service, needs, isThere) {
  const missing = needs.filter((need) => !isThere(need))
  if (missing.length && missing.length < needs.length)
    throw new Error(
      `This build would have no ${service}, because it lacks ${missing.join(', ')}. docs/phones.md says what the ` +
        'service needs, and how to leave it out.',
    )
  return !missing.length
}

/** The analytics service has one configuration file per platform instead of a key. */
const googleFiles = {
  ios: `./config/${environment}/GoogleService-Info.plist`,
  android: `./config/${environment}/google-services.json`,
}

const services = {
  // The folder holds nothing else, so a folder without the files means that they have other names.
  analytics: hasAll('analytics', [`./config/${environment}`, ...Object.values(googleFiles)], isHere),
  attribution: hasAll('attribution', ['APPS_FLYER_DEV_KEY', 'APP_STORE_ID', 'CAMPAIGN_HOST'], isGiven),
  'session replay': settings.ENABLE_SESSION_REPLAY === 'true',
  feedback: hasAll('feedback', ['USABILLA_KEY', 'REGION_USABILLA_KEY', 'REGION_USABILLA_FORM_KEY'], isGiven),
  messages: hasAll(
    'messages',
    ['BRAZE_API_KEY', 'BRAZE_SENDER_ID', 'REGION_BRAZE_API_KEY_IOS', 'REGION_BRAZE_API_KEY_ANDROID'],
    isGiven,
  ),
}

// Only the vendor's customers may install the messaging library, so it is not in our package.json. A release adds it
// there, because the tools that link native code look nowhere else.
if (services.messages && !('@braze/react-native-sdk' in dependencies))
  throw new Error(
    'This build would have no messages, because their library is not in package.json. Install it as docs/phones.md ' +
      'describes.',
  )

const libraries = {
  '@react-native-firebase/app': services.analytics,
  '@react-native-firebase/analytics': services.analytics,
  'react-native-appsflyer': services.attribution,
  '@contentsquare/react-native-bridge': services['session replay'],
  'usabilla-react-native': services.feedback,
  '@braze/react-native-sdk': services.messages,
}

const missing = (list) => Object.keys(list).filter((name) => !list[name])

module.exports = {
  environment,
  googleFiles,
  settings,
  libraries,
  absent: missing(libraries),
  absentServices: missing(services),
}
