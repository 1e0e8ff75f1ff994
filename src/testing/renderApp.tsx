import { ApolloProvider } from '@apollo/client/react'
import { createInstance, OptimizelyProvider } from '@optimizely/react-sdk'
import { QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react-native'
import { useEffect, type PropsWithChildren, type ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import type { DecisionKey } from '@/analytics/decisionKeys'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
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
  void graphqlClient.clearStore()
  const backend = fakeBackend(answers)
  const optimizely = experiments(flags)
  const authentication = {
    ...defaultContext,
    loading: false,
    user: shopper ?? null,
    isLoggedIn: Boolean(shopper),
  }
  function Wrapper({ children }: PropsWithChildren) {
    // Its timers would outlive the test.
    useEffect(() => () => void optimizely.close(), [])
    return (
      <OptimizelyProvider optimizely={optimizely} user={{ id: 'test' }}>
        <QueryClientProvider client={queryClient}>
          <ApolloProvider client={graphqlClient}>
            <SafeAreaProvider initialMetrics={{ insets, frame }}>
              <AuthenticationContext value={authentication}>{children}</AuthenticationContext>
            </SafeAreaProvider>
          </ApolloProvider>
        </QueryClientProvider>
      </OptimizelyProvider>
    )
  }
  return { ...render(element, { wrapper: Wrapper }), backend }
}
