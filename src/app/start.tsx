import { ApolloProvider } from '@apollo/client/react'
import { OptimizelyProvider } from '@optimizely/react-sdk'
import { QueryClientProvider } from '@tanstack/react-query'
import { registerRootComponent } from 'expo'
import { AppRegistry, LogBox } from 'react-native'
import { setupAnalytics } from '@/analytics/consumers'
import { useOptimizely } from '@/analytics/experiments'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { registerPaymentRequests } from '@/checkout/paymentSheet/registerPaymentRequests'
import { followIdToken } from '@/composer/idToken'
import { drawBehindBootSplash, keepBootSplash } from '@/platform/bootSplash'
import { loadFonts } from '@/platform/fonts'
import { dropKeyRepeats } from '@/platform/heldKey'
import { keepFocus } from '@/platform/keptFocus'
import { keepListsFilled } from '@/platform/listFilling'
import manifest from '@/platform/manifest.json'
import { stopOnlineChecks } from '@/platform/onlineChecks'
import { initSentry } from '@/utils/release'
import { App } from './App'
import { beginExperiments } from './startUp/beginExperiments'
import { askForRegionalData } from './startUp/useRegionalData'

export function start(): void {
  // The order matters: a missing setting stops the start at this point, and crashes are reported from here on.
  const { routingInstrumentation } = initSentry()
  keepBootSplash()
  void setupAnalytics()
  followIdToken()
  loadFonts()
  keepListsFilled()
  keepFocus()
  dropKeyRepeats()
  registerPaymentRequests()
  stopOnlineChecks()
  beginExperiments()
  // Modules run at their first use. This one installs what `import()` needs, and the Dutch texts load next.
  const mount = registerRootComponent
  const regionalData = askForRegionalData()

  function AppWrapper() {
    const optimizely = useOptimizely()
    return (
      optimizely && (
        <OptimizelyProvider optimizely={optimizely}>
          <QueryClientProvider client={queryClient}>
            <ApolloProvider client={graphqlClient}>
              <App routingInstrumentation={routingInstrumentation} />
            </ApolloProvider>
          </QueryClientProvider>
        </OptimizelyProvider>
      )
    )
  }

  AppRegistry.registerComponent(manifest.name, () => AppWrapper)
  // This registers the app under the name that generated native projects start. In the browser it also mounts it.
  drawBehindBootSplash(() => mount(AppWrapper), regionalData)
  // Warnings still reach the console. On the screen they would cover the tab bar.
  LogBox.ignoreAllLogs()
}
