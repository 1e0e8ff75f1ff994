import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { FAQ } from '@/screens/HelpCentre/FAQ'
import { FAQs } from '@/screens/HelpCentre/FAQs'
import { HelpCentre } from '@/screens/HelpCentre/HelpCentre'
import { composerPage } from './composerPage'
import { framed } from './ScreenFrame'
import { HelpCentreScreens } from './service/routes'

const Stack = createNativeStackNavigator()

/** Questions and answers. Its screens have headers of their own. */
export const HelpCentreStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen name={HelpCentreScreens.HELP_CENTER} component={HelpCentre} />
    <Stack.Screen name={HelpCentreScreens.FAQ_DETAIL} component={FAQ} />
    <Stack.Screen name={HelpCentreScreens.FAQS_LIST} component={FAQs} />
    <Stack.Screen name={HelpCentreScreens.Q_AND_A} {...composerPage()} />
  </Stack.Navigator>
)
