/*
 * Defines the shop's stack, and exports next to it the lazy screens that other navigators register
 * as well. The tab bar and the home, account and basket stacks mount this same component, so a
 * change to a route or its options here shows in all of them. A route's own options are laid over
 * `browseStackScreenOptions`, which gives it the shop's header unless it hides that or supplies
 * another.
 */
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { translateTemplate } from '@/regional/translation'
import { BrowseHeader } from '@/smart-components/BrowseHeader/BrowseHeader'
import { arrowHeader } from '../arrowHeader'
import { composerPage } from '../composerPage'
import { framed } from '../ScreenFrame'
import { BrowseStackScreens } from '../service/routes'

const Stack = createNativeStackNavigator()

/**
 * Each loader spells out its own path, because the bundler has to find it in the code: a path put
 * together at run time would not be bundled.
 */
const SubCategories = lazyScreen(
  async () => (await import('@/screens/SubCategories/SubCategories')).SubCategories,
)
const Listing = lazyScreen(async () => (await import('@/screens/Listing/Listing')).Listing)
const Detail = lazyScreen(async () => (await import('@/screens/Detail/Detail')).Detail)
const Search = lazyScreen(async () => (await import('@/screens/Search/Search')).Search)
const Brands = lazyScreen(async () => (await import('@/screens/Brands/Brands')).Brands)
/** The root stack registers this screen too. */
export const PromotionLanding = lazyScreen(
  async () => (await import('@/screens/PromotionLanding/PromotionLanding')).PromotionLanding,
)
/** The root stack registers this screen too. */
export const SpinTheWheel = lazyScreen(
  async () => (await import('@/screens/SpinTheWheel/SpinTheWheel')).SpinTheWheel,
)
/** The home stack registers this stack too. */
export const GuidedSellingStack = lazyScreen(
  async () => (await import('../GuidedSellingStack')).GuidedSellingStack,
)

/**
 * Options merge key by key. A screen that sets only `animation`, such as the detail screen, still
 * shows this header, while one with `noHeader` loses it.
 */
export const browseStackScreenOptions: NativeStackNavigationOptions = {
  headerShown: true,
  // The route is that of the screen being shown, so one header component can serve different
  // screens.
  header: ({ route }) => <BrowseHeader route={route} />,
}

/**
 * On the composer pages this is set after the spread, so it wins over any `options` that the
 * spread may bring. Placed before it, it could be overwritten.
 */
const noHeader = { headerShown: false }

/** The shop's screens. Each tab has its own browse stack, so that the shopper stays in the current tab. */
export const BrowseStack = () => (
  <Stack.Navigator screenOptions={browseStackScreenOptions} screenLayout={framed}>
    <Stack.Screen
      name={BrowseStackScreens.CATEGORIES}
      {...composerPage('shop', { isFront: true })}
      options={noHeader}
    />
    <Stack.Screen
      name={BrowseStackScreens.SUBCATEGORIES}
      component={SubCategories}
      options={{ animation: 'slide_from_right' }}
    />
    <Stack.Screen name={BrowseStackScreens.LISTING} component={Listing} options={noHeader} />
    <Stack.Screen
      name={BrowseStackScreens.DETAIL}
      component={Detail}
      options={{ animation: 'slide_from_right' }}
    />
    <Stack.Screen
      name={BrowseStackScreens.SEARCH}
      component={Search}
      options={{ animation: 'fade', gestureEnabled: false }}
    />
    <Stack.Screen name={BrowseStackScreens.LANDING} {...composerPage()} options={noHeader} />
    <Stack.Screen name={BrowseStackScreens.SPIN_THE_WHEEL} component={SpinTheWheel} />
    <Stack.Screen name={BrowseStackScreens.PROMOTIONS} component={PromotionLanding} options={noHeader} />
    <Stack.Screen
      name={BrowseStackScreens.BRANDS}
      component={Brands}
      options={arrowHeader('all-brands-header', () => translateTemplate`All Brands`)}
    />
    <Stack.Screen
      name={BrowseStackScreens.GUIDED_SELLING}
      component={GuidedSellingStack}
      options={noHeader}
    />
  </Stack.Navigator>
)
