import type { IncomingHttpHeaders } from 'node:http'
import { json, type SandboxRequest } from '../core/answers'

const greatBritain = {
  id: 10,
  countryCode: 'GB',
  /** Country and language are named in their own language, which may be the only one that the shopper reads. */
  countryName: 'United Kingdom',
  language: { languageCode: 'en', languageName: 'English' },
  currency: 'GBP',
  currencySymbol: '£',
  pointsPerCurrencyUnit: 4,
  customerSupportNumber: '+442079460010',
  /** The identity provider's id for the app. This one is also built into the app, see config/. */
  clientId: 'sandboxsandboxsandboxsandbox1234',
}

export type Site = typeof greatBritain

export const sites: Site[] = [
  greatBritain,
  {
    id: 20,
    countryCode: 'IE',
    countryName: 'Ireland',
    language: { languageCode: 'en', languageName: 'English' },
    currency: 'EUR',
    currencySymbol: '€',
    pointsPerCurrencyUnit: 4,
    customerSupportNumber: '+353209110020',
    clientId: 'sandboxsandboxsandboxsandbox2034',
  },
  {
    id: 40,
    countryCode: 'NL',
    countryName: 'Nederland',
    language: { languageCode: 'nl', languageName: 'Nederlands' },
    currency: 'EUR',
    currencySymbol: '€',
    pointsPerCurrencyUnit: 2,
    customerSupportNumber: '+318000000040',
    clientId: 'sandboxsandboxsandboxsandbox4034',
  },
]

/** Gateway requests name their site in `fhx-siteid`; a `site-id` beside it may still be that of an earlier region. */
export const siteOf = (headers: IncomingHttpHeaders) =>
  sites.find(({ id }) => `${id}` === (headers['fhx-siteid'] ?? headers['site-id'])) ?? greatBritain

export const regionConfig = ({ site, origin }: SandboxRequest) =>
  json({
    body: {
      config: {
        currency: site.currency,
        currencySymbol: site.currencySymbol,
        sitePrefix: `${origin}/site`,
        auth0_domain: `${origin}/idp`,
        auth0_clientId: site.clientId,
        USABILLA_KEY: `00000000-0000-4000-8000-0000000000${site.id}`,
        USABILLA_FORM_KEY: `${site.id}`.padStart(24, '0'),
        BRAZE_API_KEY: `00000000-0000-4000-9000-0000000000${site.id}`,
        customerSupportNumber: site.customerSupportNumber,
        pointsPerCurrencyUnit: site.pointsPerCurrencyUnit,
        twentyFourSessionsUrl: `${origin}/site/book-a-call`,
      },
    },
  })

export const siteLocations = sites.map(({ id, countryCode, countryName, language }) => ({
  siteId: id,
  countryCode,
  countryName,
  defaultLanguage: language.languageCode,
  supportedLanguages: [language],
}))

export const locations = () => json({ body: { locations: siteLocations } })
