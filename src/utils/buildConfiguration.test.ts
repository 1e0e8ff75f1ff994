/*
 * Checks how build settings are validated, converted and replaced by a region's. The settings are
 * read while the module loads, so each case loads it anew through `load`, with a few changes to
 * the development settings.
 */
import type * as Configuration from './buildConfiguration'
import development from '../../config/development.json'

type Settings = Partial<Record<string, string>>

/**
 * The reset makes the `require` run the module again with the new mock. A change to `undefined`
 * overrides the development value and so acts as a missing key.
 */
const load = (changes: Settings): typeof Configuration => {
  jest.resetModules()
  jest.doMock('@settings', () => ({ ...development, ...changes }))
  return require('./buildConfiguration')
}

// Settings are read in a fixed order and the first failure ends the load: `API_URL` comes before
// `SENTRY_DSN`, and `ENVIRONMENT` before `MAX_QTY`.
it.each<[string, Settings, string]>([
  ['a missing key', { GQL_ENDPOINT: undefined }, 'Missing GQL_ENDPOINT in configuration'],
  ['an empty key', { ENABLE_ANALYTICS: '' }, 'Missing ENABLE_ANALYTICS in configuration'],
  ['the first of two', { SENTRY_DSN: '', API_URL: '' }, 'Missing API_URL in configuration'],
  ['an unknown environment', { ENVIRONMENT: 'Prod' }, 'Invalid environment prod'],
  ['a wrong value before a missing key', { MAX_QTY: '', ENVIRONMENT: 'x' }, 'Invalid environment x'],
  [
    'a quantity of letters',
    { MAX_QTY: 'many' },
    'Expected MAX_QTY in configuration to be parsable as a number',
  ],
])('stops the start for %s', (_, changes, message) => {
  expect(() => load(changes)).toThrow(new Error(message))
})

// Only the environment and log level ignore letter case, so `True` does not enable analytics.
// `parseInt` stops at the first character that does not fit: `10;40` has no comma, stays one piece
// and gives 10.
it.each<[Settings, keyof typeof Configuration, unknown]>([
  [{ ENVIRONMENT: 'STAGING' }, 'getEnvironment', 'staging'],
  [{ ENVIRONMENT: 'STAGING' }, 'isStaging', true],
  [{ ENVIRONMENT: 'staging' }, 'isDeployedEnvironment', true],
  [{ ENVIRONMENT: 'testing' }, 'isDeployedEnvironment', false],
  [{ LOG_LEVEL: 'WARN' }, 'getLogLevel', 'warn'],
  [{ LOG_LEVEL: 'debug' }, 'getLogLevel', 'error'],
  [{ ENABLE_ANALYTICS: 'True' }, 'getAnalyticsEnabled', false],
  [{ MAX_QTY: '12 pieces' }, 'getMaxQty', 12],
  [{ SUPPORTED_SITES: '10, 40' }, 'getSupportedSites', [10, 40]],
  [{ SUPPORTED_SITES: '10;40' }, 'getSupportedSites', [10]],
  [{ SENTRY_DSN: 'http://key@{host}/1' }, 'getSentryDSN', 'http://key@localhost/1'],
])('reads %j through %s', (changes, accessor, value) => {
  expect((load(changes)[accessor] as () => unknown)()).toEqual(value)
})

it('takes the survey keys of the region, also when it has none', () => {
  const configuration = load({ USABILLA_KEY: 'built-in', USABILLA_FORM_KEY: 'built-in' })
  configuration.updateRegionConfig(undefined)
  expect(configuration.getUsabillaKey()).toBe('built-in')
  configuration.updateRegionConfig({ USABILLA_FORM_KEY: 'of the region' })
  // Both getters are looked up on `configuration` again, as `updateRegionConfig` replaces them;
  // one kept from before would still return the built-in key.
  expect([configuration.getUsabillaKey(), configuration.getUsabillaFormKey()]).toEqual([
    undefined,
    'of the region',
  ])
})
