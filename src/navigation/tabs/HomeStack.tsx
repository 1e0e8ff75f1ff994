/*
 * Makes the home tab a stack of its own, so that the magazine, the shop, guided selling and the
 * account open above the home page without a change of tab.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { composerPage } from '../composerPage'
import { framed } from '../ScreenFrame'
import { HomeStackScreens, MainTabsScreens } from '../service/routes'
import { fade } from '../transitions'
import { AccountStack } from './AccountStack'
import { BrowseStack, GuidedSellingStack } from './BrowseStack'
import { LeaflineStack } from './LeaflineTab'

const Stack = createNativeStackNavigator()

/**
 * The header is off here because a nested stack such as the shop draws its own, and otherwise two
 * would show, one above the other.
 */
export const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen name={HomeStackScreens.HOME} {...composerPage('', { isFront: true })} />
    <Stack.Screen name={HomeStackScreens.LEAFLINE} component={LeaflineStack} />
    {/* This route has the tab's name, so that navigating to "Browse" from this stack stays in this stack. */}
    <Stack.Screen name={MainTabsScreens.BROWSE} getComponent={() => BrowseStack} options={fade} />
    <Stack.Screen name={HomeStackScreens.GUIDED_SELLING} component={GuidedSellingStack} />
    <Stack.Screen name={HomeStackScreens.ACCOUNT} getComponent={() => AccountStack} />
  </Stack.Navigator>
)
