import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Basket } from '@/screens/Basket/Basket'
import { BasketHeader } from '@/smart-components/Basket/BasketHeader'
import { framed } from '../ScreenFrame'
import { BasketStackScreens } from '../service/routes'
import { BrowseStack } from './BrowseStack'

const Stack = createNativeStackNavigator()

/** The basket, and the products that are opened from it. */
export const BasketStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen
      name={BasketStackScreens.BASKET}
      component={Basket}
      options={{ headerShown: true, header: () => <BasketHeader /> }}
    />
    <Stack.Screen
      name={BasketStackScreens.BROWSE}
      component={BrowseStack}
      options={{ animation: 'slide_from_right' }}
    />
  </Stack.Navigator>
)
