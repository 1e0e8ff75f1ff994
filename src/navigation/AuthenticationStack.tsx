import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { HeaderClose } from '@/components/Header/HeaderClose'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { AuthenticationPrompt } from '@/screens/Authentication/AuthenticationPrompt'
import { framed } from './ScreenFrame'
import { AuthenticationStackScreens } from './service/routes'
import { fromBottom } from './transitions'

const Stack = createNativeStackNavigator()

const RegistrationConfirmation = lazyScreen(
  async () =>
    (await import('@/screens/RegistrationConfirmation/RegistrationConfirmation')).RegistrationConfirmation,
)

/** The sign-in and registration screens, for a shopper who needs an account to continue. */
export const AuthenticationStack = () => (
  <Stack.Navigator screenLayout={framed}>
    <Stack.Screen
      name={AuthenticationStackScreens.AUTHENTICATION_PROMPT}
      component={AuthenticationPrompt}
      options={{
        header: () => <HeaderClose headerCloseTestId="checkout-authentication-header" isSheet />,
      }}
    />
    <Stack.Screen
      name={AuthenticationStackScreens.REGISTRATION_CONFIRMATION}
      component={RegistrationConfirmation}
      options={{
        headerShown: false,
        gestureEnabled: false,
        presentation: 'containedModal',
        ...fromBottom,
      }}
    />
  </Stack.Navigator>
)
