import { ApolloProvider } from '@apollo/client/react'
import { createInstance, OptimizelyProvider } from '@optimizely/react-sdk'
import { QueryClientProvider } from '@tanstack/react-query'
import { act, render } from '@testing-library/react-native'
import { useEffect, useState, type PropsWithChildren, type ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { DecisionKey } from '@/analytics/decisionKeys'
import { ShopperProviders } from '@/app/Providers'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { InAppNotificationProvider } from '@/components/InAppNotification/InAppNotificationProvider'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { dataFileOf, defaultFlags } from '../../sandbox/flags'
import { fakeBackend, type Answers } from './fakeBackend'
import type { aShopper } from './records'

type Options = {
  answers?: Answers
  shopper?: ReturnType<typeof aShopper>
  /** Variation keys in place of the sandbox's own; null switches off. */
  flags?: Partial<Record<DecisionKey, string | null>>
}

const insets = { top: 47, bottom: 34, left: 0, right: 0 }
const frame = { x: 0, y: 0, width: 390, height: 844 }

const experiments = (flags: Options['flags']) =>
  createInstance({
    datafile: dataFileOf({ ...defaultFlags(), ...flags }),
    eventDispatcher: { dispatchEvent: () => undefined },
    logLevel: 'error',
  })

/** Mounts a part of the app below the app's own providers, over the answers given. */
export function renderApp(element: ReactElement, { answers, shopper, flags }: Options = {}) {
  queryClient.clear()
  // Without the client's own way, which would cancel what the first render asks for.
  void graphqlClient.cache.reset()
  const backend = fakeBackend(answers)
  const optimizely = experiments(flags)
  let become: (next: Options['shopper']) => void = () => undefined
  function Wrapper({ children }: PropsWithChildren) {
    const [user, setUser] = useState(shopper)
    useEffect(() => void (become = setUser), [])
    const authentication = {
      ...defaultContext,
      loading: false,
      user: user ?? null,
      isLoggedIn: Boolean(user),
    }
    // Its timers would outlive the test.
    useEffect(() => () => void optimizely.close(), [])
    return (
      <OptimizelyProvider optimizely={optimizely} user={{ id: 'test' }}>
        <QueryClientProvider client={queryClient}>
          <ApolloProvider client={graphqlClient}>
            <SafeAreaProvider initialMetrics={{ insets, frame }}>
              <InAppNotificationProvider>
                <AuthenticationContext value={authentication}>
                  <ShopperProviders>{children}</ShopperProviders>
                </AuthenticationContext>
              </InAppNotificationProvider>
            </SafeAreaProvider>
          </ApolloProvider>
        </QueryClientProvider>
      </OptimizelyProvider>
    )
  }
  return {
    ...render(element, { wrapper: Wrapper }),
    backend,
    /** Signs in somebody else, or nobody. */
    changeShopper: (next?: Options['shopper']) => act(() => become(next)),
  }
}
