import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { HeaderClose } from '@/components/Header/HeaderClose'
import { translateTemplate } from '@/regional/translation'
import { Billing } from '@/screens/Billing/Billing'
import { Checkout } from '@/screens/Checkout/Checkout'
import { Details } from '@/screens/CustomerDetails/Details'
import { Delivery } from '@/screens/Delivery/Delivery'
import { Confirmation } from '@/screens/OrderConfirmation/Confirmation'
import { OrderPending } from '@/screens/OrderConfirmation/OrderPending'
import { arrowHeader } from './arrowHeader'
import { composerPage } from './composerPage'
import { framed } from './ScreenFrame'
import { CheckoutStackScreens } from './service/routes'
import { fade } from './transitions'

const Stack = createNativeStackNavigator()

const deliveryTitle = (params: { method?: string }) =>
  params.method === 'DELIVERY' ? translateTemplate`Delivery` : translateTemplate`Collection`

const CheckoutHeader = () => (
  <HeaderClose headerCloseTestId="checkout-header" title={translateTemplate`Secure Checkout`} />
)

/** The screens from the order overview to the confirmation. They all load when a checkout is opened. */
export function CheckoutStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
      <Stack.Screen
        name={CheckoutStackScreens.DETAILS}
        component={Details}
        options={arrowHeader('checkout-delivery-header', () => translateTemplate`Email`)}
      />
      <Stack.Screen
        name={CheckoutStackScreens.CHECKOUT}
        component={Checkout}
        options={{
          gestureEnabled: false,
          ...fade,
          headerShown: true,
          header: () => <CheckoutHeader />,
        }}
      />
      <Stack.Screen
        name={CheckoutStackScreens.DELIVERY}
        component={Delivery}
        options={arrowHeader('checkout-delivery-header', deliveryTitle)}
      />
      <Stack.Screen
        name={CheckoutStackScreens.PAYMENT}
        component={Billing}
        options={arrowHeader('checkout-delivery-header', () => translateTemplate`Billing`)}
      />
      <Stack.Screen
        name={CheckoutStackScreens.CONFIRMATION}
        component={Confirmation}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name={CheckoutStackScreens.PENDING}
        component={OrderPending}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name={CheckoutStackScreens.CHECKOUT_PAYMENT}
        {...composerPage('checkout/payment', { keepsLayout: true })}
      />
    </Stack.Navigator>
  )
}
