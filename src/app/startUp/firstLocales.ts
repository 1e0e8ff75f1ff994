import { DecisionKeys } from '@/analytics/decisionKeys'
import { isOn, isOptimizelyReady, optimizely, setOptimizelyCountry } from '@/analytics/experiments'
import { setSessionStatePartial } from '@/backend/session'
import { getDeviceLocale } from '@/platform/deviceLocale'
import { speakIn } from '@/platform/screenReader'
import {
  areLocalesOpen,
  defaultLocales,
  getLocales,
  leaveLocalesOpen,
  setLocales,
  type Locales,
} from '@/regional/locales'
import { getOnboardingCompleted, migrateOnboardingFromAsyncStorage } from '@/regional/onboarding'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { getUserData } from '@/utils/storedUser'
import { fetchLocations, type RegionLocation } from './regionalRequests'

/**
 * How long a start waits for the flag that allows choosing the country by device, in milliseconds. Some networks block the
 * flags for good, so later starts wait less. Flags that are late are stored on the phone, and there at the next start.
 */
const FLAGS_TIMEOUT = { first: 3000, later: 1000 }

/** Returns the site for the device's country and language, or undefined when the backend lists no locations. */
function matchDevice(locations: RegionLocation[] = []): Locales | undefined {
  if (!locations.length) return undefined
  const device = getDeviceLocale()
  const location = locations.find(({ countryCode }) => countryCode === device.countryCode)
  const languages = location?.supportedLanguages
  if (!location || !languages) return defaultLocales
  const language =
    languages.find(({ languageCode }) => languageCode === device.languageCode) ??
    languages.find(({ languageCode }) => languageCode === location.defaultLanguage)
  return {
    countryCode: location.countryCode ?? defaultLocales.countryCode,
    countryName: location.countryName ?? defaultLocales.countryName,
    siteId: location.siteId ?? defaultLocales.siteId,
    languageCode: language?.languageCode ?? defaultLocales.languageCode,
    languageName: language?.languageName ?? defaultLocales.languageName,
  }
}

/** Returns whether the app may choose the country from the device's settings. */
export function getNLDecision(): boolean {
  const decision = optimizely?.decide(DecisionKeys.ENABLE_NL_APP)
  return Boolean(decision && isOn(DecisionKeys.ENABLE_NL_APP, decision))
}

/** Makes requests, texts and flags use these locales. Most flags do not update once the screens have rendered. */
export function publishLocales({ siteId, languageCode, countryCode }: Locales): void {
  const locale = `${languageCode}-${countryCode}`
  sharedRegionConfig.setConfig({ siteId: siteId || defaultLocales.siteId, locale })
  speakIn(locale)
  setOptimizelyCountry(countryCode)
}

async function chooseFirstLocales(): Promise<Locales> {
  const wasLeftOpen = areLocalesOpen()
  const isFirst = !wasLeftOpen && !getOnboardingCompleted()
  // Without the experiments service the shop opens in the default country, and the next start chooses again.
  if (!(await isOptimizelyReady(FLAGS_TIMEOUT[isFirst ? 'first' : 'later']))) return defaultLocales
  // Each country has accounts of its own, so whoever has signed in since has chosen one.
  const isOpen = wasLeftOpen ? !getUserData() : !getOnboardingCompleted()
  const mayChoose = isOpen && getNLDecision()
  const matched = mayChoose ? matchDevice((await fetchLocations()).locations) : undefined
  const locales = matched ?? defaultLocales
  if (locales.siteId !== defaultLocales.siteId) {
    // Meanwhile the shopper may have filled a basket in the default country's shop, where a link leads even a new one. So
    // they are asked first.
    if (wasLeftOpen) return defaultLocales
    // If there is a stored basket all the same, nothing says that it belongs to this country.
    await setSessionStatePartial({ basketId: null }).catch(() => undefined)
  }
  setLocales(locales)
  return locales
}

/** Returns the country, language and site for this start: the stored ones, or else a first choice. */
export async function startLocales(): Promise<Locales> {
  await migrateOnboardingFromAsyncStorage()
  const locales = getLocales() ?? (await chooseFirstLocales())
  publishLocales(locales)
  return locales
}

/** Notes when the shop opens for a new shopper whose country could not be chosen, so that a later start asks for it. */
export function noteOpenChoice(): void {
  if (!getOnboardingCompleted() && !getLocales()) leaveLocalesOpen()
}
