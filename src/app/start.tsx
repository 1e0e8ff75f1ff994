import { ApolloProvider } from '@apollo/client/react'
import { OptimizelyProvider } from '@optimizely/react-sdk'
import { QueryClientProvider } from '@tanstack/react-query'
import { registerRootComponent } from 'expo'
import { AppRegistry, LogBox } from 'react-native'
import { setupAnalytics } from '@/analytics/consumers'
import { holdDecisions } from '@/analytics/decisionTracking'
import { initOptimizely } from '@/analytics/experiments'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { registerPaymentRequests } from '@/checkout/payments/registerPaymentRequests'
import { followIdToken } from '@/composer/idToken'
import { drawBehindBootSplash, keepBootSplash } from '@/platform/bootSplash'
import { device } from '@/platform/device'
import { loadFonts } from '@/platform/fonts'
import { dropKeyRepeats } from '@/platform/heldKey'
import { keepFocus } from '@/platform/keptFocus'
import { keepListsFilled } from '@/platform/listFilling'
import { getLocales } from '@/regional/locales'
import { getUniqueId } from '@/utils/device'
import manifest from '@/platform/manifest.json'
import { initSentry } from '@/utils/release'
import { App } from './App'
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
  const optimizely = initOptimizely()
  holdDecisions(optimizely)
  const id = getUniqueId()
  const locales = getLocales()
  // The user is set this early because a first start waits for flags before it renders anything.
  void optimizely.setUser({
    id,
    attributes: {
      id,
      version: manifest.version,
      appName: `${manifest.displayName} ${device.os === 'ios' ? 'iOS' : 'Android'}`,
      osVersion: device.systemVersion,
      platform: device.os,
      deviceModel: device.modelId,
      // The country is stored from the last start. A flag that depends on it must not change after the tabs render.
      ...(locales && { country: locales.countryCode }),
    },
  })
  const regionalData = askForRegionalData()

  const AppWrapper = () => (
    <OptimizelyProvider optimizely={optimizely}>
      <QueryClientProvider client={queryClient}>
        <ApolloProvider client={graphqlClient}>
          <App routingInstrumentation={routingInstrumentation} />
        </ApolloProvider>
      </QueryClientProvider>
    </OptimizelyProvider>
  )

  AppRegistry.registerComponent(manifest.name, () => AppWrapper)
  // This registers the app under the name that generated native projects start. In the browser it also mounts it.
  drawBehindBootSplash(() => registerRootComponent(AppWrapper), regionalData)
  // Warnings still reach the console. On the screen they would cover the tab bar.
  LogBox.ignoreAllLogs()
}
