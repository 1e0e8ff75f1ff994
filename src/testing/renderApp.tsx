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
import { GestureRoot } from '@/platform/gestureRoot'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { dataFileOf, defaultFlags } from '../../sandbox/flags/flags'
import { fakeBackend, type Answers } from './fakeBackend'
import type { aShopper } from './records'

type Options = {
  answers?: Answers
  shopper?: ReturnType<typeof aShopper>
  /** These variation keys override the sandbox's defaults; null switches a flag off. */
  flags?: Partial<Record<DecisionKey, string | null>>
}

const insets = { top: 47, bottom: 34, left: 0, right: 0 }
const frame = { x: 0, y: 0, width: 390, height: 844 }

/** Creates an experiments client that sends nothing. */
export const experiments = (flags?: Options['flags']) =>
  createInstance({
    datafile: dataFileOf({ ...defaultFlags(), ...flags }),
    eventDispatcher: { dispatchEvent: () => undefined },
    logLevel: 'error',
  })

/** Mounts a part of the app inside the app's real providers, with a fake backend that gives these answers. */
export function renderApp(element: ReactElement, { answers, shopper, flags }: Options = {}) {
  queryClient.clear()
  // We reset the cache directly, because the client's own method would cancel the first render's queries.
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
    // The client's timers would otherwise outlive the test.
    useEffect(() => () => void optimizely.close(), [])
    return (
      <OptimizelyProvider optimizely={optimizely} user={{ id: 'test' }}>
        <QueryClientProvider client={queryClient}>
          <ApolloProvider client={graphqlClient}>
            <SafeAreaProvider initialMetrics={{ insets, frame }}>
              <InAppNotificationProvider>
                <AuthenticationContext value={authentication}>
                  <GestureRoot>
                    <ShopperProviders>{children}</ShopperProviders>
                  </GestureRoot>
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
    /** Signs in another shopper, or signs out when called without one. */
    changeShopper: (next?: Options['shopper']) => act(() => become(next)),
  }
}
