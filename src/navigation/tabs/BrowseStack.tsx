import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { translateTemplate } from '@/regional/translation'
import { StandInBrowseHeader } from '@/screens/StandIn/StandInBrowseHeader'
import { StandInPage, StandInScreen } from '@/screens/StandIn/StandInScreen'
import { arrowHeader } from '../arrowHeader'
import { composerPage } from '../composerPage'
import { framed } from '../ScreenFrame'
import { BrowseStackScreens } from '../service/routes'

const Stack = createNativeStackNavigator()

export const browseStackScreenOptions: NativeStackNavigationOptions = {
  headerShown: true,
  header: () => <StandInBrowseHeader />,
}

const noHeader = { headerShown: false }

/** All that is for sale. Each tab has one of its own, so that shopping goes on where the shopper is. */
export const BrowseStack = () => (
  <Stack.Navigator screenOptions={browseStackScreenOptions} screenLayout={framed}>
    <Stack.Screen name={BrowseStackScreens.CATEGORIES} {...composerPage('shop')} options={noHeader} />
    <Stack.Screen
      name={BrowseStackScreens.SUBCATEGORIES}
      component={StandInPage}
      options={{ animation: 'slide_from_right' }}
    />
    <Stack.Screen name={BrowseStackScreens.LISTING} component={StandInScreen} options={noHeader} />
    <Stack.Screen
      name={BrowseStackScreens.DETAIL}
      component={StandInPage}
      options={{ animation: 'slide_from_right' }}
    />
    <Stack.Screen
      name={BrowseStackScreens.SEARCH}
      component={StandInPage}
      options={{ animation: 'fade', gestureEnabled: false }}
    />
    <Stack.Screen name={BrowseStackScreens.LANDING} {...composerPage()} options={noHeader} />
    <Stack.Screen name={BrowseStackScreens.SPIN_THE_WHEEL} component={StandInPage} />
    <Stack.Screen name={BrowseStackScreens.PROMOTIONS} component={StandInScreen} options={noHeader} />
    <Stack.Screen
      name={BrowseStackScreens.BRANDS}
      component={StandInPage}
      options={arrowHeader('all-brands-header', () => translateTemplate`All Brands`)}
    />
    <Stack.Screen name={BrowseStackScreens.GUIDED_SELLING} component={StandInScreen} options={noHeader} />
  </Stack.Navigator>
)
