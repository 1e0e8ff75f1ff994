import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useNewOclLandingPageEnabled } from '@/loyalty/useNewOclLandingPageEnabled'
import { OCLSignUp } from '@/screens/OCLSignUp/OCLSignUp'
import { OCLSignUpConfirmation } from '@/screens/OCLSignUp/OCLSignUpConfirmation'
import { OCLSignUpHeader } from '@/screens/OCLSignUp/OCLSignUpHeader'
import { composerPage } from './composerPage'
import { framed } from './ScreenFrame'
import { OCLSignUpStackScreens } from './service/routes'
import { fromBottom } from './transitions'

const Stack = createNativeStackNavigator()

/** The screens for joining the loyalty programme. The landing page is either the content service's or the app's own. */
export function OCLSignUpStack() {
  const { isNewOclLandingPageEnabled } = useNewOclLandingPageEnabled()
  const landingPage = isNewOclLandingPageEnabled
    ? composerPage('info/orchard-club', { isSheet: true })
    : { component: OCLSignUp, options: { headerShown: true, header: () => <OCLSignUpHeader /> } }
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
      <Stack.Screen name={OCLSignUpStackScreens.OCL_SIGN_UP} {...landingPage} />
      <Stack.Screen
        name={OCLSignUpStackScreens.OCL_SIGN_UP_CONFIRMATION}
        component={OCLSignUpConfirmation}
        options={{ gestureEnabled: false, presentation: 'containedModal', ...fromBottom }}
      />
    </Stack.Navigator>
  )
}
