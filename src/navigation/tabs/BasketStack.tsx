import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useIsLow } from '@/platform/size'
import { Basket } from '@/screens/Basket/Basket'
import { BasketHeader } from '@/smart-components/Basket/BasketHeader'
import { framed } from '../ScreenFrame'
import { BasketStackScreens } from '../service/routes'
import { BrowseStack } from './BrowseStack'

const Stack = createNativeStackNavigator()

/** The basket, and the products that are opened from it. */
export function BasketStack() {
  const isLow = useIsLow()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
      <Stack.Screen
        name={BasketStackScreens.BASKET}
        component={Basket}
        // On a short screen the basket shows its header itself, so that it scrolls along.
        options={{ headerShown: !isLow, header: () => <BasketHeader /> }}
      />
      <Stack.Screen
        name={BasketStackScreens.BROWSE}
        component={BrowseStack}
        options={{ animation: 'slide_from_right' }}
      />
    </Stack.Navigator>
  )
}
