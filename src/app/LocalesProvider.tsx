import { useEffect, useMemo, type PropsWithChildren } from 'react'
import { setCountry, trackCountry } from '@/analytics/identities'
import { appsFlyer } from '@/platform/appsFlyer'
import { crashReports } from '@/platform/crashReports'
import { messaging } from '@/platform/messaging'
import { defaultLocales, LocalesContext, type Locales } from '@/regional/locales'
import { t7e, type Translations } from '@/regional/translation'

type LocalesProviderProps = PropsWithChildren<{ locales?: Locales; translations?: Translations }>

/** Provides the country and language to the screens, and passes them on to outside services. */
export function LocalesProvider({ locales = defaultLocales, translations, children }: LocalesProviderProps) {
  const { countryCode, languageCode } = locales
  useEffect(() => {
    trackCountry(countryCode)
    setCountry(countryCode)
    crashReports.setTag('country', countryCode)
    messaging.setCustomUserAttribute('user_country', countryCode)
  }, [countryCode])
  useEffect(
    () => appsFlyer.setAdditionalData({ region: countryCode, language: languageCode }),
    [countryCode, languageCode],
  )
  useEffect(() => crashReports.setTag('language', languageCode), [languageCode])

  // This is memoised by hand so that `useTranslation` returns the same tag while the texts are unchanged.
  const value = useMemo(() => ({ locales, t7e: t7e(translations) }), [locales, translations])
  return <LocalesContext value={value}>{children}</LocalesContext>
}
