/*
 * Checks which site and language startLocales picks from the device's country, and when it stores
 * that choice, leaves it open or ignores the device. The starts use the real locale and onboarding
 * modules, with the experiments functions mocked and the locations served by the fake backend.
 * What one start stores is there for the next within a test, so it is cleared before each test.
 */
import * as experiments from '@/analytics/experiments'
import * as deviceLocale from '@/platform/deviceLocale'
import { areLocalesOpen, clearLocales, defaultLocales, getLocales } from '@/regional/locales'
import { resetOnboardingCompleted, setOnboardingCompleted } from '@/regional/onboarding'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { fakeBackend } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { resetUserData, setUserData } from '@/utils/storedUser'
import { noteOpenChoice, startLocales } from './firstLocales'

// decide returns an empty object because getNLDecision needs a decision before it asks isOn. The
// mocked isOn alone then settles the flag.
jest.mock('@/analytics/experiments', () => ({
  ...jest.requireActual<object>('@/analytics/experiments'),
  optimizely: { decide: () => ({}) },
  isOptimizelyReady: jest.fn(async () => true),
  isOn: jest.fn(),
  setOptimizelyCountry: jest.fn(),
}))

const english = { languageCode: 'en', languageName: 'English' }
const dutch = { languageCode: 'nl', languageName: 'Nederlands' }
const locations = [
  { siteId: 40, countryCode: 'NL', defaultLanguage: 'nl', supportedLanguages: [english, dutch] },
  { siteId: 20, countryCode: 'IE', defaultLanguage: 'ga', supportedLanguages: [] },
]

/** Returns the site and locale that requests carry after a start on a device with this locale. */
async function startOn(locale: string) {
  const [languageCode = '', countryCode = ''] = locale.split('-')
  jest.spyOn(deviceLocale, 'getDeviceLocale').mockReturnValue({ languageCode, countryCode })
  fakeBackend({ '/v1/apigw/locations': { body: { body: { locations } } } })
  const locales = await startLocales()
  expect(getLocales()).toEqual(locales)
  return `${sharedRegionConfig.siteId} ${sharedRegionConfig.locale}`
}

beforeEach(() => {
  clearLocales()
  resetOnboardingCompleted()
  resetUserData()
  jest.mocked(experiments.isOn).mockReturnValue(true)
})

// The Dutch site does not list German, so de-NL falls back to that site's default language, nl.
// Ireland lists no languages, so nl-IE takes the app's default, English. Belgium is not among the
// locations, so nl-BE gets the default site and language.
it.each([
  ['nl-NL', '40 nl-NL'],
  ['en-NL', '40 en-NL'],
  ['de-NL', '40 nl-NL'],
  ['nl-IE', '20 en-IE'],
  ['nl-BE', '10 en-GB'],
])('on a device set to %s, the first start chooses site %s and later ones keep it', async (device, site) => {
  expect(await startOn(device)).toBe(site)
  expect(await startOn('en-GB')).toBe(site)
})

it.each([
  ['nl-NL', 'guest', true, undefined],
  ['nl-NL', 'guest whom a link led past the onboarding', true, undefined],
  ['nl-NL', 'signed-in shopper', false, defaultLocales],
  ['en-GB', 'guest', false, defaultLocales],
])('on a device set to %s, a %s has a choice that the first start could not make: %s', async (...row) => {
  const [device, shopper, isOpen, stored] = row
  jest.mocked(experiments.isOptimizelyReady).mockResolvedValueOnce(false)
  jest.spyOn(deviceLocale, 'getDeviceLocale').mockReturnValue({ languageCode: 'nl', countryCode: 'NL' })
  expect(await startLocales()).toEqual(defaultLocales)
  // This must come before the onboarding is completed, since it leaves the choice open only until
  // then.
  noteOpenChoice()
  if (!shopper.includes('past the onboarding')) setOnboardingCompleted()
  if (shopper === 'signed-in shopper') setUserData(aShopper())
  const [languageCode = '', countryCode = ''] = device.split('-')
  jest.spyOn(deviceLocale, 'getDeviceLocale').mockReturnValue({ languageCode, countryCode })
  fakeBackend({ '/v1/apigw/locations': { body: { body: { locations } } } })
  // All four rows return the defaults, and the difference is in what is stored. A guest matched to
  // site 40 stores nothing and the choice stays open, while a signed-in shopper or an unmatched
  // country gets the defaults stored.
  expect(await startLocales()).toEqual(defaultLocales)
  expect([areLocalesOpen(), getLocales()]).toEqual([isOpen, stored])
})

it.each([
  ['the choice is switched off', () => void jest.mocked(experiments.isOn).mockReturnValue(false)],
  ['the shopper has used the app before', setOnboardingCompleted],
])("ignores the device's country when %s", async (_, prepare) => {
  prepare()
  expect(await startOn('nl-NL')).toBe('10 en-GB')
})
