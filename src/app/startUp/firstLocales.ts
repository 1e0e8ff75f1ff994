import { DecisionKeys } from '@/analytics/decisionKeys'
import { isOn, isOptimizelyReady, optimizely, setOptimizelyCountry } from '@/analytics/experiments'
import { getDeviceLocale } from '@/platform/deviceLocale'
import { speakIn } from '@/platform/screenReader'
import { defaultLocales, getLocales, setLocales, type Locales } from '@/regional/locales'
import { getOnboardingCompleted, migrateOnboardingFromAsyncStorage } from '@/regional/onboarding'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { fetchLocations, type RegionLocation } from './regionalRequests'

/** How long a first start waits to learn whether it may choose the country. */
const PATIENCE = 3000

/** The site for the device's country and language; nothing when the retailer names none at all. */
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

/** Switches the choice by the device's country on. */
export function getNLDecision(): boolean {
  const decision = optimizely?.decide(DecisionKeys.ENABLE_NL_APP)
  return Boolean(decision && isOn(DecisionKeys.ENABLE_NL_APP, decision))
}

/** Requests, texts and flags go by it from now on. Most flags are not followed once the screens are drawn. */
export function publishLocales({ siteId, languageCode, countryCode }: Locales): void {
  const locale = `${languageCode}-${countryCode}`
  sharedRegionConfig.setConfig({ siteId: siteId || defaultLocales.siteId, locale })
  speakIn(locale)
  setOptimizelyCountry(countryCode)
}

async function chooseFirstLocales(): Promise<Locales> {
  // Without the experiments service the shop opens in its first country, and the next start chooses.
  if (!(await isOptimizelyReady(PATIENCE))) return defaultLocales
  const isNewShopper = !getOnboardingCompleted()
  const matched =
    isNewShopper && getNLDecision() ? matchDevice((await fetchLocations()).locations) : undefined
  const locales = matched ?? defaultLocales
  setLocales(locales)
  return locales
}

/** Country, language and site of this start: the shopper's own, or a first choice. */
export async function startLocales(): Promise<Locales> {
  await migrateOnboardingFromAsyncStorage()
  const locales = getLocales() ?? (await chooseFirstLocales())
  publishLocales(locales)
  return locales
}
