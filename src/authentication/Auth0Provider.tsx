import { useEffect, useMemo, type PropsWithChildren } from 'react'
import { Auth0Context, publishAuth0 } from '@/utils/identity'
import { useLogger } from '@/utils/log'
import { createIdentityOperations } from './identityOperations'
import { identityProvider } from './identityProvider'

type Auth0ProviderProps = PropsWithChildren<{ domain: string; clientId: string }>

/** The identity provider of the shopper's region. */
export function Auth0Provider({ domain, clientId, children }: Auth0ProviderProps) {
  const log = useLogger()
  // This is memoised by hand, because the session is checked again whenever the operations change.
  const operations = useMemo(
    () => createIdentityOperations(identityProvider(domain, clientId), log),
    [domain, clientId, log],
  )
  useEffect(() => operations.close, [operations])
  // This runs during the render, so that the first requests of the children can already use it.
  publishAuth0(operations)
  return <Auth0Context value={operations}>{children}</Auth0Context>
}
