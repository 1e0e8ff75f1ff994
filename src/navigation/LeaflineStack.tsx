import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { LeaflineArticlesHeader } from '@/screens/Leafline/LeaflineArticlesHeader'
import { LeaflineWeb } from '@/screens/Leafline/LeaflineWeb'
import { framed } from './ScreenFrame'
import { LeaflineStackScreens } from './service/routes'
import { BrowseStack } from './tabs/BrowseStack'

const Stack = createNativeStackNavigator()

const Search = lazyScreen(async () => (await import('@/screens/Search/Search')).Search)

/** The health magazine, and the screens that its pages and its search open on top of it. */
export const LeaflineStackInTab = () => (
  <Stack.Navigator
    screenOptions={{ header: ({ route }) => <LeaflineArticlesHeader route={route} /> }}
    screenLayout={framed}
  >
    <Stack.Screen
      name={LeaflineStackScreens.ARTICLES_WEB}
      component={LeaflineWeb}
      options={{ header: ({ route }) => <LeaflineArticlesHeader route={route} hideBackButton /> }}
    />
    <Stack.Screen
      name={LeaflineStackScreens.SEARCH}
      component={Search}
      options={{ animation: 'fade', gestureEnabled: false }}
    />
    <Stack.Screen
      name={LeaflineStackScreens.BROWSE}
      component={BrowseStack}
      options={{ headerShown: false }}
    />
  </Stack.Navigator>
)
