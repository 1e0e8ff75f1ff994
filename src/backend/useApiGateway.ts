import { useMemo, useState } from 'react'
import { useLocalisation } from '@/regional/locales'
import { useRegionConfig } from '@/regional/regionConfig'
import { getComposerApiGatewayDomain } from '@/utils/buildConfiguration'
import { useAuth0Client } from '@/utils/identity'
import { useLogger } from '@/utils/log'
import { getCookiesHeader, storeCookiesFromHeaders } from './cookies'
import { getGatewayHeaders, type GatewayOptions, type GatewayResult } from './gateway'

/** One path of the gateway: (body, options) => apigateway('/customer/loyalty-signup', body, options). */
type Binding<Body> = (body: unknown, options: GatewayOptions) => Promise<GatewayResult<Body>>

/** Sends to the gateway as the shopper who is signed in. What goes wrong stands in the result; nothing rejects. */
export function useApiGateway() {
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<GatewayResult<unknown>['error']>(null)
  const { getCredentials } = useAuth0Client()
  const { siteId } = useLocalisation().locales
  const { currency } = useRegionConfig().regionConfig
  const log = useLogger()

  // By hand: effects list it as a dependency.
  const request = useMemo(
    () =>
      <Body>(binding: Binding<Body>) =>
      async (body: unknown): Promise<GatewayResult<Body>> => {
        const credentials = await getCredentials()
        const headers = {
          ...getGatewayHeaders(),
          Authorization: credentials?.idToken ?? '',
          'site-id': String(siteId),
          'site-currency': currency ?? '',
          ...getCookiesHeader(),
        }
        setLoading(true)
        const result = await binding(body, { domain: getComposerApiGatewayDomain(), headers })
        if (result.error) {
          setError(result.error)
          const { message, code } = result.error
          log.error({ scope: 'ComposerFetch', message, error: code, meta: { path: '' } })
        }
        if (result.headers) storeCookiesFromHeaders(result.headers)
        setLoading(false)
        return result
      },
    [getCredentials, siteId, currency, log],
  )
  return { request, loading, error }
}
