import settings from '@settings'
import { device } from '@/platform/device'
import { origin } from '@/platform/origin'
import type { RegionConfig } from '@/regional/regionConfig'

const texts: Record<string, string | undefined> = settings

/** A sandbox build does not know where it will be served from, so "{origin}" and "{host}" are filled in at run time. */
const located = (text: string | undefined) =>
  text?.replaceAll('{origin}', origin()).replaceAll('{host}', origin().replace(/^\w+:\/\//, ''))

/** Reads a build-time value once, now. A required one that is missing stops the start. */
export function getValueOf(key: string): () => string
export function getValueOf<T>(key: string, convert: (text: string) => T): () => T
export function getValueOf(key: string, convert: undefined, required: false): () => string | undefined
export function getValueOf<T>(key: string, convert?: (text: string) => T, required = true) {
  const text = located(texts[key])
  if (!text && required) throw new Error(`Missing ${key} in configuration`)
  const value = text && convert ? convert(text) : text
  return () => value
}

export const Environment = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'development',
  TESTING: 'testing',
} as const
export type Environment = (typeof Environment)[keyof typeof Environment]

function environment(text: string): Environment {
  const value = text.toLowerCase()
  const known = Object.values(Environment).find((one) => one === value)
  if (!known) throw new Error(`Invalid environment ${value}`)
  return known
}

export type LogLevel = 'info' | 'warn' | 'error'
const logLevel = (text: string): LogLevel =>
  (['info', 'warn'] as const).find((level) => level === text.toLowerCase()) ?? 'error'

const isTrue = (text: string) => text === 'true'
const siteIds = (text: string) => text.split(',').map((piece) => parseInt(piece, 10))

function quantity(text: string) {
  const value = parseInt(text, 10)
  if (Number.isNaN(value)) throw new Error('Expected MAX_QTY in configuration to be parsable as a number')
  return value
}

// The first key that fails is the one that the start reports, so keep the order.
const getAPIUrl = getValueOf('API_URL')
const getGQLEndpoint = getValueOf('GQL_ENDPOINT')
const getRESTEndpoint = getValueOf('REST_ENDPOINT')
const getComposerApiGatewayDomain = getValueOf('COMPOSER_API_GATEWAY_DOMAIN')
const getComposerEndpoint = getValueOf('COMPOSER_ENDPOINT')
const getEnvironment = getValueOf('ENVIRONMENT', environment)
const getSupportedEnvironment = getValueOf('SUPPORTED_ENVIRONMENT')
const getDDClientKey = getValueOf('DD_CLIENT_KEY')
const getLogLevel = getValueOf('LOG_LEVEL', logLevel)
const getAnalyticsEnabled = getValueOf('ENABLE_ANALYTICS', isTrue)
let getUsabillaKey = getValueOf('USABILLA_KEY', undefined, false)
let getUsabillaFormKey = getValueOf('USABILLA_FORM_KEY', undefined, false)
const getIsConsoleLoggingEnabled = getValueOf('ENABLE_CONSOLE_LOGS', isTrue)
const getSupportedSites = getValueOf('SUPPORTED_SITES', siteIds)
const getCardImageURL = getValueOf('CARD_IMAGE_URL')
const getMaxQty = getValueOf('MAX_QTY', quantity)
const getOptimizelyKey = getValueOf('OPTIMIZELY_KEY')
const getSentryDSN = getValueOf('SENTRY_DSN')
const getAppsFlyerDevKey = getValueOf('APPS_FLYER_DEV_KEY')
const getAppsFlyerIsDebug = getValueOf('APPS_FLYER_IS_DEBUG', isTrue)
const getBrazeSenderId = getValueOf('BRAZE_SENDER_ID')
const getBrazeAPIKey = getValueOf('BRAZE_API_KEY')
const getBrazeCustomEndpoint = getValueOf('BRAZE_CUSTOM_ENDPOINT')

// These are Great Britain's defaults until the backend sends its region config. They are build settings because
// addresses and keys do not belong in source code.
const getSitePrefix = getValueOf('SITE_PREFIX')
const getAuth0Domain = getValueOf('AUTH0_DOMAIN')
const getAuth0ClientId = getValueOf('AUTH0_CLIENT_ID')
const getRegionUsabillaKey = getValueOf('REGION_USABILLA_KEY')
const getRegionUsabillaFormKey = getValueOf('REGION_USABILLA_FORM_KEY')
const getRegionBrazeAPIKey = getValueOf(
  device.os === 'ios' ? 'REGION_BRAZE_API_KEY_IOS' : 'REGION_BRAZE_API_KEY_ANDROID',
)
const getCustomerSupportNumber = getValueOf('CUSTOMER_SUPPORT_NUMBER')
const getTwentyFourSessionsUrl = getValueOf('TWENTY_FOUR_SESSIONS_URL')

// The app's number in Apple's App Store, by which the attribution service knows it.
const getAppStoreId = getValueOf('APP_STORE_ID')
// The host of that service's campaign links. A build without the service has none.
const getCampaignHost = getValueOf('CAMPAIGN_HOST', undefined, false)

// These are the addresses of outside services' pages.
const getLiveChatUrl = getValueOf('LIVE_CHAT_URL')
const getLiveChatTestUrl = getValueOf('LIVE_CHAT_TEST_URL')
const getFeedbackSurveyUrl = getValueOf('FEEDBACK_SURVEY_URL')

// These are optional. Without them the services' own addresses are used.
const getOptimizelyDatafileUrl = getValueOf('OPTIMIZELY_DATAFILE_URL', undefined, false)
const getOptimizelyEventsUrl = getValueOf('OPTIMIZELY_EVENTS_URL', undefined, false)
const getCodePushAccessKey = getValueOf('CODE_PUSH_ACCESS_KEY', undefined, false)

// There is one more key, ENABLE_SESSION_REPLAY. Only native/services.js reads it, to decide whether a phone build contains
// that service.

// The exports are listed separately because the browser's bundler drops an unused inline export, and its check for a
// missing value would be dropped with it.
export {
  getAPIUrl,
  getGQLEndpoint,
  getRESTEndpoint,
  getComposerApiGatewayDomain,
  getComposerEndpoint,
  getEnvironment,
  getSupportedEnvironment,
  getDDClientKey,
  getLogLevel,
  getAnalyticsEnabled,
  getUsabillaKey,
  getUsabillaFormKey,
  getIsConsoleLoggingEnabled,
  getSupportedSites,
  getCardImageURL,
  getMaxQty,
  getOptimizelyKey,
  getSentryDSN,
  getAppsFlyerDevKey,
  getAppsFlyerIsDebug,
  getBrazeSenderId,
  getBrazeAPIKey,
  getBrazeCustomEndpoint,
  getSitePrefix,
  getAuth0Domain,
  getAuth0ClientId,
  getRegionUsabillaKey,
  getRegionUsabillaFormKey,
  getRegionBrazeAPIKey,
  getCustomerSupportNumber,
  getTwentyFourSessionsUrl,
  getAppStoreId,
  getCampaignHost,
  getLiveChatUrl,
  getLiveChatTestUrl,
  getFeedbackSurveyUrl,
  getOptimizelyDatafileUrl,
  getOptimizelyEventsUrl,
  getCodePushAccessKey,
}

/** The region decides on the feedback survey; a region without keys has none, whatever the build supplied. */
export function updateRegionConfig(regionConfig?: RegionConfig): void {
  if (!regionConfig) return
  getUsabillaKey = () => regionConfig.USABILLA_KEY
  getUsabillaFormKey = () => regionConfig.USABILLA_FORM_KEY
}

const isOneOf =
  (...environments: Environment[]) =>
  () =>
    environments.includes(getEnvironment())
export const isProduction = isOneOf('production')
export const isStaging = isOneOf('staging')
export const isDevelopment = isOneOf('development')
export const isTesting = isOneOf('testing')
export const isDeployedEnvironment = isOneOf('staging', 'production')
export const isNonDeployedEnvironment = isOneOf('development', 'testing')

export const APP_URL_SCHEME = 'fernhall'
/** Through this scheme the session-replay service opens the app. */
export const CONTENT_SQUARE_SCHEME = `cs-${device.bundleIdentifier}`
export const ANDROID_MAX_API_LEVEL = 13
