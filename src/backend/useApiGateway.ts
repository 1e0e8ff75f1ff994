import { useEffect, useMemo, useRef, useState, type Dispatch, type SetStateAction } from 'react'
import { useLocalisation } from '@/regional/locales'
import { useRegionConfig } from '@/regional/regionConfig'
import { getComposerApiGatewayDomain } from '@/utils/buildConfiguration'
import { useAuth0Client } from '@/utils/identity'
import { isEqual } from '@/utils/isEqual'
import { messageOf, useLogger } from '@/utils/log'
import { getCookiesHeader, storeCookiesFromHeaders } from './cookies'
import {
  apigateway,
  failedResult,
  getGatewayHeaders,
  type GatewayOptions,
  type GatewayResult,
} from './gateway'

/** One path of the gateway: (body, options) => apigateway('default', '/customer/loyalty-signup', body, options). */
type Binding<Body> = (body: unknown, options: GatewayOptions) => Promise<GatewayResult<Body>>

/** This is returned instead of the result when a binding throws or rejects. */
type Rejected = {
  body: { success: false }
  headers?: undefined
  error: { message: string; code?: undefined }
}

const rejected = (failure: unknown): Rejected => ({
  body: { success: false },
  error: { message: messageOf(failure) },
})

/** Sends requests to the gateway as the signed-in shopper. Errors are returned in the result, and nothing rejects. */
export function useApiGateway() {
  const [loading, setLoading] = useState(false)
  const [error, setError] = useState<GatewayResult<unknown>['error']>(null)
  const { getCredentials } = useAuth0Client()
  const { siteId } = useLocalisation().locales
  const { currency } = useRegionConfig().regionConfig
  const log = useLogger()

  // This is memoised by hand, because effects list it as a dependency.
  const request = useMemo(
    () =>
      <Body>(binding: Binding<Body>) =>
      async (body: unknown, options?: GatewayOptions): Promise<GatewayResult<Body> | Rejected> => {
        const credentials = await getCredentials()
        const headers = {
          ...getGatewayHeaders(),
          Authorization: credentials?.idToken ?? '',
          'site-id': String(siteId),
          'site-currency': currency ?? '',
          ...getCookiesHeader(),
        }
        setLoading(true)
        const call = async () =>
          binding(body, {
            domain: getComposerApiGatewayDomain(),
            headers,
            ...options,
          })
        const result = await call().catch(rejected)
        if (result.error?.code !== undefined) {
          const { message, code } = result.error
          setError({ message, code })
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

type GatewayState<Body> = GatewayResult<Body> & { loading: boolean }

/**
 * Posts the body, again whenever its content changes, and holds the latest result; a first body of null is not sent.
 * Unlike `useApiGateway` it adds no credentials. It keeps the path and the options of its first render.
 */
export function useApigateway<Body>(service: string, path: string, body: unknown, options?: GatewayOptions) {
  const [state, setState] = useState<GatewayState<Body>>({
    headers: null,
    body: null,
    error: null,
    loading: false,
  })
  const [send] = useState(() => senderTo<Body>(service, path, options, setState))
  const sent = useRef<unknown>(null)
  useEffect(() => {
    if (isEqual(body, sent.current)) return
    sent.current = body
    void send(body)
  }, [body, send])
  return [state, send] as const
}

function senderTo<Body>(
  service: string,
  path: string,
  options: GatewayOptions | undefined,
  setState: Dispatch<SetStateAction<GatewayState<Body>>>,
) {
  let latest = 0
  return async (body: unknown): Promise<void> => {
    const requestNumber = ++latest
    setState((last) => ({ ...last, loading: true }))
    const result = await apigateway<Body>(service, path, body, options).catch(failedResult)
    // A slow answer to an earlier body must not replace the answer to a later one.
    if (requestNumber === latest) setState({ ...result, loading: false })
  }
}
