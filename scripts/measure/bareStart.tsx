import { createInstance, OptimizelyProvider } from '@optimizely/react-sdk'
import { init } from '@sentry/react'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { registerRootComponent } from 'expo'
import { createMMKV } from 'react-native-mmkv'
import Animated from 'react-native-reanimated'
import { SafeAreaProvider } from 'react-native-safe-area-context'

// The app without the app: the libraries that every start needs, and one text. What ours costs is measured against it.
init({ dsn: 'http://key@localhost/1' })
const optimizely = createInstance({ datafile: '{}', logLevel: 'error' })
const queryClient = new QueryClient()
const user = { id: createMMKV().id }

const Bare = () => (
  <OptimizelyProvider optimizely={optimizely} user={user}>
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider>
        <Animated.Text testID="first-content">Bare</Animated.Text>
      </SafeAreaProvider>
    </QueryClientProvider>
  </OptimizelyProvider>
)
registerRootComponent(Bare)
