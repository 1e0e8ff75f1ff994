/*
 * Puts the five tabs together and starts the work that goes with them: keeping the basket's number
 * fresh and fetching the shop's layout ahead of time. Two flags shape the bar: one changes the
 * shop tab's icon and title, the other decides whether the magazine has a button. The titles and
 * icons set here reach `TabBar` through its descriptors, and `TabBar` in turn emits the `tabPress`
 * event that the listener here receives.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { useLeaflineTabEnabled } from '@/analytics/experiments'
import { whenQuiet } from '@/backend/whenQuiet'
import { useFreshBasket } from '@/basket/useFreshBasket'
import { HomeIcon } from '@/components/icons/HomeIcon'
import { LeaflineTabIcon } from '@/components/icons/LeaflineTabIcon'
import { NewShopTabIcon } from '@/components/icons/NewShopTabIcon'
import { ShoppingBagIcon } from '@/components/icons/ShoppingBagIcon'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { fetchNextLayout } from '@/composer/fetchLayout'
import { useLayoutShopper } from '@/composer/idToken'
import { translateTemplate } from '@/regional/translation'
import { BasketTabIcon } from '@/smart-components/BasketTabIcon/BasketTabIcon'
import { MeTabIcon } from '@/smart-components/MeTabIcon/MeTabIcon'
import { MINUTE } from '@/utils/freshness'
import { forgetWayIntoAccount } from '../links/wayIntoAccount'
import { framed } from '../ScreenFrame'
import { MainTabsScreens } from '../service/routes'
import { AccountStack } from './AccountStack'
import { BrowseStack } from './BrowseStack'
import { HomeStack } from './HomeStack'
import { LeaflineTab } from './LeaflineTab'
import { TabBar } from './TabBar'
import { useNewShopTabIconTextEnabled } from './useNewShopTabIconTextEnabled'

const Tab = createBottomTabNavigator()

/**
 * `BasketStack` imports the basket screen directly, so this one deferred import covers both.
 */
const BasketStack = lazyScreen(async () => (await import('./BasketStack')).BasketStack)

/** A component of its own, because the tabs would render again when it is known who is there, and Home would wait. */
function ShopPrefetch() {
  const { isSettled } = useLayoutShopper()
  // Nothing happens while `isSettled` is false. Once it turns true, the effect runs again and
  // starts the wait. It has no cleanup, so an unmount does not cancel the fetch.
  useEffect(() => {
    // Home is requested once it is known who is there. The shop can wait until Home has arrived, even on a slow line.
    if (isSettled) void whenQuiet(MINUTE).then(() => fetchNextLayout('shop'))
  }, [isSettled])
  return null
}

export function MainTabs() {
  const { isNewShopTabIconTextEnabled: isSearchTab } = useNewShopTabIconTextEnabled()
  // Without this flag the magazine loses only its button. Its tab stays registered below, so a
  // call to `navigate` can still open it.
  const { isLeaflineTabEnabled } = useLeaflineTabEnabled()
  // This is for the number on the basket's icon. It is not in the icon, because that is mounted again after each use of Android's
  // keyboard, and would read the basket while the shopper pays.
  useFreshBasket()
  // The capital letter matters: JSX would take a lower-case name for a native element instead of
  // this variable.
  const ShopIcon = isSearchTab ? NewShopTabIcon : ShoppingBagIcon
  // The order of the screens is also the order of the buttons, since `TabBar` maps over the
  // routes. The first one is the tab shown at the start, unless a link names another.
  return (
    <>
      <ShopPrefetch />
      <Tab.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={framed}
        screenListeners={{ tabPress: forgetWayIntoAccount }}
        tabBar={(props) => (
          <TabBar {...props} withoutButton={isLeaflineTabEnabled ? [] : [MainTabsScreens.LEAFLINE]} />
        )}
      >
        <Tab.Screen
          name={MainTabsScreens.HOME}
          component={HomeStack}
          options={{
            title: translateTemplate`Home`,
            // `TabBar` calls this with a `size` of 25 and a colour already chosen by whether the
            // tab is active.
            tabBarIcon: (props) => <HomeIcon {...props} />,
            tabBarButtonTestID: 'home-tab-button',
          }}
        />
        <Tab.Screen
          name={MainTabsScreens.BROWSE}
          getComponent={() => BrowseStack}
          options={{
            title: isSearchTab ? translateTemplate`Search` : translateTemplate`Shop`,
            tabBarIcon: (props) => <ShopIcon {...props} />,
            tabBarButtonTestID: 'browse-tab-button',
          }}
        />
        <Tab.Screen
          name={MainTabsScreens.LEAFLINE}
          component={LeaflineTab}
          options={{
            title: translateTemplate`Leafline`,
            // `lazy: false` mounts this tab from the start, whereas the others mount on their
            // first visit, which is the library's default. `LeaflineTab` could not preload
            // anything without it, and renders nothing until it is ready to.
            tabBarIcon: (props) => <LeaflineTabIcon {...props} />,
            tabBarButtonTestID: 'leafline-tab-button',
            lazy: false,
          }}
        />
        <Tab.Screen
          name={MainTabsScreens.ACCOUNT}
          getComponent={() => AccountStack}
          options={{
            title: translateTemplate`Me`,
            tabBarIcon: (props) => <MeTabIcon {...props} svgTestID="me-screen-tab-icon" />,
            tabBarButtonTestID: 'account-tab-button',
          }}
        />
        <Tab.Screen
          name={MainTabsScreens.BASKET}
          component={BasketStack}
          options={{
            title: translateTemplate`Basket`,
            tabBarIcon: (props) => <BasketTabIcon {...props} svgTestID="basket-screen-tab-icon" />,
            tabBarButtonTestID: 'basket-tab-button',
          }}
        />
      </Tab.Navigator>
    </>
  )
}
