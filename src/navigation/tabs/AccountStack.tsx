import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { translateTemplate } from '@/regional/translation'
import { StandInPage, StandInScreen } from '@/screens/StandIn/StandInScreen'
import { StandInSettings } from '@/screens/StandIn/StandInSettings'
import { arrowHeader } from '../arrowHeader'
import { composerPage } from '../composerPage'
import { framed } from '../ScreenFrame'
import { AccountStackScreens } from '../service/routes'
import { fade } from '../transitions'
import { BrowseStack } from './BrowseStack'

const Stack = createNativeStackNavigator()

const orderTitle = (params: { orderId?: string }) => translateTemplate`Order ${params.orderId}`

export const AccountStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen name={AccountStackScreens.ACCOUNT} {...composerPage('my-account')} />
    <Stack.Screen
      name={AccountStackScreens.SETTINGS}
      component={StandInSettings}
      options={arrowHeader('settings-header', () => translateTemplate`App settings`)}
    />
    <Stack.Screen name={AccountStackScreens.REGION} {...composerPage('my-account/region')} />
    <Stack.Screen name={AccountStackScreens.BROWSE} getComponent={() => BrowseStack} options={fade} />
    <Stack.Screen
      name={AccountStackScreens.ORDERS}
      component={StandInPage}
      options={arrowHeader('orders-header', () => translateTemplate`My Orders`)}
    />
    <Stack.Screen
      name={AccountStackScreens.ORDER}
      component={StandInPage}
      options={arrowHeader('orders-header', orderTitle)}
    />
    <Stack.Screen name={AccountStackScreens.DETAILS} {...composerPage('my-account/my-details/view')} />
    <Stack.Screen
      name={AccountStackScreens.SUBSCRIPTIONS}
      component={StandInPage}
      options={arrowHeader('subscriptions-header', () => translateTemplate`My Subscriptions`)}
    />
    <Stack.Screen
      name={AccountStackScreens.SUBSCRIPTION}
      component={StandInPage}
      options={arrowHeader('subscription-header', () => 'Edit subscription')}
    />
    <Stack.Screen name={AccountStackScreens.ADDRESSES} {...composerPage('my-account/addresses')} />
    <Stack.Screen name={AccountStackScreens.OFFERS} {...composerPage('my-account/offers')} />
    <Stack.Screen
      name={AccountStackScreens.SAVED_CARDS}
      component={StandInPage}
      options={arrowHeader('saved-cards-header', () => translateTemplate`My Saved Payments`)}
    />
    <Stack.Screen
      name={AccountStackScreens.OCL}
      component={StandInPage}
      options={arrowHeader('ocl-header', () => translateTemplate`Orchard Club`)}
    />
    <Stack.Screen
      name={AccountStackScreens.DELETE}
      component={StandInPage}
      options={arrowHeader('delete-header', () => translateTemplate`Delete Account`)}
    />
    <Stack.Screen name={AccountStackScreens.MESSAGES} component={StandInScreen} />
    <Stack.Screen name={AccountStackScreens.LEAFLINE} component={StandInScreen} />
    <Stack.Screen
      name={AccountStackScreens.FAVOURITES}
      component={StandInPage}
      options={arrowHeader('favourites-header', () => translateTemplate`My Favourites`)}
    />
  </Stack.Navigator>
)
