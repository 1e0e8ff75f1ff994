import { createContext, use, type PropsWithChildren } from 'react'
import {
  getAuth0ClientId,
  getAuth0Domain,
  getCustomerSupportNumber,
  getRegionBrazeAPIKey,
  getRegionUsabillaFormKey,
  getRegionUsabillaKey,
  getSitePrefix,
  getTwentyFourSessionsUrl,
} from '@/utils/buildConfiguration'

/** The backend's settings for a site. Any field may be missing from an answer. */
export type RegionConfig = {
  /** ISO 4217 */
  currency?: string
  currencySymbol?: string
  /** Origin of the retailer's web shop, without a slash at the end. */
  sitePrefix?: string
  auth0_domain?: string
  auth0_clientId?: string
  USABILLA_KEY?: string
  USABILLA_FORM_KEY?: string
  BRAZE_API_KEY?: string
  customerSupportNumber?: string
  pointsPerCurrencyUnit?: number
  twentyFourSessionsUrl?: string
}

export const defaultRegionConfig: RegionConfig = {
  currency: 'GBP',
  currencySymbol: '£',
  sitePrefix: getSitePrefix(),
  auth0_domain: getAuth0Domain(),
  auth0_clientId: getAuth0ClientId(),
  USABILLA_KEY: getRegionUsabillaKey(),
  USABILLA_FORM_KEY: getRegionUsabillaFormKey(),
  BRAZE_API_KEY: getRegionBrazeAPIKey(),
  customerSupportNumber: getCustomerSupportNumber(),
  pointsPerCurrencyUnit: 4,
  twentyFourSessionsUrl: getTwentyFourSessionsUrl(),
}

export const StoreCountry = { GB: 'GB', IE: 'IE', NL: 'NL' } as const

export const defaultContext = { regionConfig: defaultRegionConfig }
export const RegionConfigContext = createContext(defaultContext)

export function RegionConfigProvider({
  children,
  regionConfig = defaultRegionConfig,
}: PropsWithChildren<{ regionConfig?: RegionConfig }>) {
  return <RegionConfigContext value={{ regionConfig }}>{children}</RegionConfigContext>
}

export const useRegionConfig = () => use(RegionConfigContext)

/** The state of one of the requests that start-up waits for. */
export type InitialiseState = 'pending' | 'finished' | 'error'

export const normaliseState = (isFetched: boolean, isError: boolean): InitialiseState =>
  isError ? 'error' : isFetched ? 'finished' : 'pending'
