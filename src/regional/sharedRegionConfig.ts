export const SupportedLocale = { EN_GB: 'en-GB', EN_IE: 'en-IE', NL_NL: 'nl-NL' } as const

type Shared = {
  currency?: string
  currencySymbol?: string
  /** "<languageCode>-<countryCode>" */
  locale: string
  siteId: number
}

type SharedRegionConfig = Readonly<Shared & { setConfig(changes: Partial<Shared>): void }>

const setConfig = (changes: Partial<Shared>): void => {
  sharedRegionConfig = Object.freeze({ ...sharedRegionConfig, ...changes, setConfig })
}

/**
 * Holds the region's settings for code outside the component tree, such as headers, prices and texts. Each change
 * replaces the object, so read it at every use.
 */
export let sharedRegionConfig: SharedRegionConfig = Object.freeze({
  currency: 'GBP',
  currencySymbol: '£',
  locale: SupportedLocale.EN_GB,
  siteId: 10,
  setConfig,
})
