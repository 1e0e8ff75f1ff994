import { ApolloProvider } from '@apollo/client/react'
import { OptimizelyProvider } from '@optimizely/react-sdk'
import { QueryClientProvider } from '@tanstack/react-query'
import { render } from '@testing-library/react-native'
import { App } from '@/app/App'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { fakeBackend, type Answers } from './fakeBackend'
import { experiments } from './renderApp'

/** Starts the whole app for a shopper who has been through the onboarding, with a fake backend that gives these answers. */
export function startApp(answers: Answers) {
  queryClient.clear()
  void graphqlClient.cache.reset()
  setOnboardingCompleted()
  const backend = fakeBackend(answers)
  const optimizely = experiments()
  render(
    <OptimizelyProvider optimizely={optimizely} user={{ id: 'test' }}>
      <QueryClientProvider client={queryClient}>
        <ApolloProvider client={graphqlClient}>
          <App routingInstrumentation={{ registerNavigationContainer: () => undefined }} />
        </ApolloProvider>
      </QueryClientProvider>
    </OptimizelyProvider>,
  )
  return backend
}
