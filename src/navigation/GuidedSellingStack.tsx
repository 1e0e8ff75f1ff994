import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { MODALS_COVER_TABS } from '@/platform/screenTransition'
import { GuidedSelling } from '@/screens/GuidedSelling/GuidedSelling'
import { GuidedSellingHeader } from '@/screens/GuidedSellingQuestion/GuidedSellingHeader'
import { GuidedSellingQuestion } from '@/screens/GuidedSellingQuestion/GuidedSellingQuestion'
import { framed } from './ScreenFrame'
import { GuidedSellingStackScreens } from './service/routes'
import { fromBottom } from './transitions'

const Stack = createNativeStackNavigator()

/** A quiz that recommends products. All its screens load when the first one is opened. */
export const GuidedSellingStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen name={GuidedSellingStackScreens.GUIDED_SELLING} component={GuidedSelling} />
    <Stack.Screen
      name={GuidedSellingStackScreens.GUIDED_SELLING_QUESTION}
      component={GuidedSellingQuestion}
      options={{
        // An iPhone would keep a modal above the page that a link opens from here, and the modal would no longer react.
        presentation: MODALS_COVER_TABS ? 'card' : 'fullScreenModal',
        ...fromBottom,
        headerShown: true,
        header: ({ route }) => <GuidedSellingHeader route={route} />,
      }}
    />
  </Stack.Navigator>
)
