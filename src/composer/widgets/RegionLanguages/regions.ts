import { recordsOf } from '@/composer/recordsOf'
import type { Locales } from '@/regional/locales'

export type RegionIcon = { image?: { type?: string; url?: string } }

type Location = Partial<Pick<Locales, 'siteId' | 'countryCode' | 'countryName'>> & {
  supportedLanguages?: { languageCode?: string; languageName?: string }[]
}

/** Lists each country in each of its languages, as the content service names them. */
export const regionsOf = (data: unknown): Locales[] =>
  recordsOf(data as Location[] | undefined).flatMap(
    ({ supportedLanguages, countryCode = '', countryName = '', siteId = 0 }) =>
      recordsOf(supportedLanguages).map(({ languageCode = '', languageName = '' }) => ({
        languageCode,
        languageName,
        countryCode,
        countryName,
        siteId,
      })),
  )

/** Returns a region's name, such as "Netherlands (Dutch)". */
export const nameOf = ({ countryName, languageName }: Locales): string =>
  languageName ? `${countryName} (${languageName})` : countryName

export const getIsItemSelected = (a: Locales, b: Locales): boolean =>
  a.languageCode === b.languageCode && a.countryCode === b.countryCode

/** Returns the URL of a country's flag. */
export const getIcons = (icons: RegionIcon[] | undefined, countryCode: string): string | undefined =>
  recordsOf(icons).find(({ image }) => image?.type === countryCode)?.image?.url
