import type { Locales } from '@/regional/locales'

export type RegionIcon = { image?: { type?: string; url?: string } }

type Location = Partial<Pick<Locales, 'siteId' | 'countryCode' | 'countryName'>> & {
  supportedLanguages?: { languageCode: string; languageName: string }[]
}

const listOf = <T>(value: T[] | undefined): T[] => (Array.isArray(value) ? value : [])

/** Each country in each of its languages, as the content service names them. */
export const regionsOf = (data: unknown): Locales[] =>
  listOf(data as Location[] | undefined).flatMap(
    ({ supportedLanguages, countryCode = '', countryName = '', siteId = 0 }) =>
      listOf(supportedLanguages).map(({ languageCode, languageName }) => ({
        languageCode,
        languageName,
        countryCode,
        countryName,
        siteId,
      })),
  )

export const getIsItemSelected = (a: Locales, b: Locales): boolean =>
  a.languageCode === b.languageCode && a.countryCode === b.countryCode

/** The address of a country's flag. */
export const getIcons = (icons: RegionIcon[] | undefined, countryCode: string): string | undefined =>
  listOf(icons).find(({ image }) => image?.type === countryCode)?.image?.url
