/*
 * Mounts a two-screen app inside a full stack of providers and navigators, so that the cost of the
 * libraries can be told apart from that of an app's own code. The clients are created once, when
 * the module loads, but nothing is mounted until start registers the root component. The outer
 * stack then shows Main, whose single tab holds the first text. Pressing that text pushes the
 * second screen, whose own text leads back. The script in opening.ts finds both texts by their
 * test ids, so a renamed id has to change there too.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { createInstance, OptimizelyProvider } from '@optimizely/react-sdk'
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer, useNavigation, type NavigationProp } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { init } from '@sentry/react'
import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { registerRootComponent } from 'expo'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Text } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { createMMKV } from 'react-native-mmkv'
import Animated from 'react-native-reanimated'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { SvgXml } from 'react-native-svg'

// This is the baseline that the app is measured against: the libraries that every start needs, and one text.
init({ dsn: 'http://key@localhost/1' })
const optimizely = createInstance({ datafile: '{}', logLevel: 'error' })
const queryClient = new QueryClient()
/**
 * The empty link completes without a result, so the client and its cache are set up as at any
 * start, yet no query could reach a network.
 */
const graphqlClient = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() })
/**
 * Taking the id from a new storage instance makes the storage library run at the start, rather
 * than merely be part of the bundle.
 */
const user = { id: createMMKV().id }
const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()

const Screen = () => {
  const { navigate } = useNavigation<NavigationProp<Record<string, undefined>>>()
  return (
    <LinearGradient colors={['#fff', '#eee']}>
      <Animated.Text testID="first-content" onPress={() => navigate('Second')}>
        Bare
      </Animated.Text>
      <SvgXml xml="<svg viewBox='0 0 1 1'><path d='M0 0h1v1z'/></svg>" width={1} height={1} />
      <Image source={null} />
    </LinearGradient>
  )
}
const Second = () => {
  const { goBack } = useNavigation()
  return (
    <Text testID="second-screen" onPress={goBack}>
      Back
    </Text>
  )
}
const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Bare" component={Screen} />
  </Tabs.Navigator>
)

const Bare = () => (
  <OptimizelyProvider optimizely={optimizely} user={user}>
    <QueryClientProvider client={queryClient}>
      <ApolloProvider client={graphqlClient}>
        <GestureHandlerRootView style={{ flex: 1 }}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Main" component={Main} />
                <Stack.Screen name="Second" component={Second} />
              </Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </GestureHandlerRootView>
      </ApolloProvider>
    </QueryClientProvider>
  </OptimizelyProvider>
)
export const start = () => registerRootComponent(Bare)
