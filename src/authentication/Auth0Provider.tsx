import { useMemo, type PropsWithChildren } from 'react'
import { Auth0Context, publishAuth0 } from '@/utils/identity'
import { useLogger } from '@/utils/log'
import { createIdentityOperations } from './identityOperations'
import { identityProvider } from './identityProvider'

type Auth0ProviderProps = PropsWithChildren<{ domain: string; clientId: string }>

/** The identity provider of the shopper's region. */
export function Auth0Provider({ domain, clientId, children }: Auth0ProviderProps) {
  const log = useLogger()
  // By hand: the session is checked anew whenever the operations change.
  const operations = useMemo(
    () => createIdentityOperations(identityProvider(domain, clientId), log),
    [domain, clientId, log],
  )
  // While rendering, so that requests of the components below already find it.
  publishAuth0(operations)
  return <Auth0Context value={operations}>{children}</Auth0Context>
}
