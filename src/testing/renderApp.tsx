import { QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react-native'
import type { PropsWithChildren, ReactElement } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { queryClient } from '@/backend/queryClient'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { fakeBackend, type Answers } from './fakeBackend'
import type { aShopper } from './records'

type Options = { answers?: Answers; shopper?: ReturnType<typeof aShopper> }

const insets = { top: 47, bottom: 34, left: 0, right: 0 }
const frame = { x: 0, y: 0, width: 390, height: 844 }

/** Mounts a part of the app below the app's own providers, over the answers given. */
export function renderApp(element: ReactElement, { answers, shopper }: Options = {}) {
  queryClient.clear()
  const backend = fakeBackend(answers)
  const authentication = {
    ...defaultContext,
    loading: false,
    user: shopper ?? null,
    isLoggedIn: Boolean(shopper),
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider initialMetrics={{ insets, frame }}>
        <AuthenticationContext value={authentication}>{children}</AuthenticationContext>
      </SafeAreaProvider>
    </QueryClientProvider>
  )
  return { ...render(element, { wrapper }), backend }
}
