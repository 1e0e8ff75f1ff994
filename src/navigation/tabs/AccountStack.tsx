/*
 * Lays out the account screens as one stack, which both the tab bar and the home stack mount, each
 * mount with its own history. Its screens are `composerPage` pages, components wrapped in
 * `lazyScreen`, and nested stacks such as the shop. The header is off by default, so a screen
 * shows one only through its own options. The removal of a screen is reported to
 * `leaveAccountByWayIn`, while `MainTabs` sends tab presses to `forgetWayIntoAccount`.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { translateTemplate } from '@/regional/translation'
import { arrowHeader } from '../arrowHeader'
import { composerPage } from '../composerPage'
import { leaveAccountByWayIn } from '../links/wayIntoAccount'
import { framed } from '../ScreenFrame'
import { AccountStackScreens } from '../service/routes'
import { fade } from '../transitions'
import { BrowseStack } from './BrowseStack'
import { LeaflineStack } from './LeaflineTab'

const Stack = createNativeStackNavigator()

/**
 * The `lazyScreen` calls stay at module level, so that a screen keeps the same component type
 * between renders. Made inside `AccountStack`, it would be a new type each time, and React would
 * mount the screen again and lose its state.
 */
const Settings = lazyScreen(async () => (await import('@/screens/Settings/Settings')).Settings)
const WebviewAddresses = lazyScreen(
  async () => (await import('@/screens/AccountWebView/WebviewAddresses')).WebviewAddresses,
)
const Cards = lazyScreen(async () => (await import('@/screens/SavedCards/SavedCards')).CardsWithAuth)
const Delete = lazyScreen(async () => (await import('@/screens/DeleteAccount/Delete')).DeleteWithAuth)
/**
 * This is registered below without options, so this stack gives it no header.
 */
const Messages = lazyScreen(async () => (await import('../MessagesStack')).MessagesStack)
const Favourites = lazyScreen(async () => (await import('@/screens/Favourites/Favourites')).Favourites)
const OCLSummary = lazyScreen(
  async () => (await import('@/screens/OCLSummary/OCLSummary')).OCLSummaryWithAuth,
)

const Orders = lazyScreen(async () => (await import('@/screens/Orders/Orders')).OrdersWithAuth)
const Order = lazyScreen(async () => (await import('@/screens/Order/Order')).OrderWithAuth)
const Subscription = lazyScreen(
  async () => (await import('@/screens/Subscription/Subscription')).SubscriptionWithAuth,
)

/**
 * The title depends on the route: `{ orderId: '1042' }` puts 1042 into the template. `arrowHeader`
 * gets the function rather than a text, so the translation is not fixed when this module loads.
 * The id is optional, so the template may receive undefined.
 */
const orderTitle = (params: { orderId?: string }) => translateTemplate`Order ${params.orderId}`

/**
 * The account page is listed first, so the stack starts there unless a navigation names another
 * screen. `beforeRemove` fires when a screen is about to leave this stack, by going back for
 * example; switching to another tab removes nothing and so does not fire it. `getComponent` is
 * called only when the shop's route is rendered, which delays the use of `BrowseStack` until then.
 */
export const AccountStack = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={framed}
    screenListeners={{ beforeRemove: leaveAccountByWayIn }}
  >
    <Stack.Screen name={AccountStackScreens.ACCOUNT} {...composerPage('my-account', { isFront: true })} />
    <Stack.Screen
      name={AccountStackScreens.SETTINGS}
      component={Settings}
      options={arrowHeader('settings-header', () => translateTemplate`App settings`)}
    />
    <Stack.Screen name={AccountStackScreens.REGION} {...composerPage('my-account/region')} />
    <Stack.Screen name={AccountStackScreens.BROWSE} getComponent={() => BrowseStack} options={fade} />
    <Stack.Screen
      name={AccountStackScreens.ORDERS}
      component={Orders}
      options={arrowHeader('orders-header', () => translateTemplate`My Orders`)}
    />
    <Stack.Screen
      name={AccountStackScreens.ORDER}
      component={Order}
      options={arrowHeader('orders-header', orderTitle)}
    />
    <Stack.Screen name={AccountStackScreens.DETAILS} {...composerPage('my-account/my-details/view')} />
    <Stack.Screen
      name={AccountStackScreens.SUBSCRIPTIONS}
      component={WebviewAddresses}
      options={arrowHeader('subscriptions-header', () => translateTemplate`My Subscriptions`)}
    />
    <Stack.Screen
      name={AccountStackScreens.SUBSCRIPTION}
      component={Subscription}
      options={arrowHeader('subscription-header', () => translateTemplate`Edit subscription`)}
    />
    <Stack.Screen name={AccountStackScreens.ADDRESSES} {...composerPage('my-account/addresses')} />
    <Stack.Screen name={AccountStackScreens.OFFERS} {...composerPage('my-account/offers')} />
    <Stack.Screen
      name={AccountStackScreens.SAVED_CARDS}
      component={Cards}
      options={arrowHeader('saved-cards-header', () => translateTemplate`My Saved Payments`)}
    />
    <Stack.Screen
      name={AccountStackScreens.OCL}
      component={OCLSummary}
      options={arrowHeader('ocl-header', () => translateTemplate`Orchard Club`)}
    />
    <Stack.Screen
      name={AccountStackScreens.DELETE}
      component={Delete}
      options={arrowHeader('delete-header', () => translateTemplate`Delete Account`)}
    />
    <Stack.Screen name={AccountStackScreens.MESSAGES} component={Messages} />
    <Stack.Screen name={AccountStackScreens.LEAFLINE} component={LeaflineStack} />
    <Stack.Screen
      name={AccountStackScreens.FAVOURITES}
      component={Favourites}
      options={arrowHeader('favourites-header', () => translateTemplate`My Favourites`)}
    />
  </Stack.Navigator>
)
