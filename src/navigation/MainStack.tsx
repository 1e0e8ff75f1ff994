import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, type ComponentType } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { useNewOclLandingPageEnabled } from '@/loyalty/useNewOclLandingPageEnabled'
import { areLocalesOpen } from '@/regional/locales'
import { getOnboardingCompleted } from '@/regional/onboarding'
import { translateTemplate } from '@/regional/translation'
import { Storybook } from '@/screens/Storybook/Storybook'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { arrowHeader } from './arrowHeader'
import { composerPage } from './composerPage'
import {
  CustomerRegistrationHeader,
  DeliveryInformationModalHeader,
  FeedbackWebviewHeader,
  FindInStoreHeader,
  ResourceHeader,
  ReviewsHeader,
  SpinTheWheelHeader,
  StoreInformationHeader,
  StoreLocatorHeader,
  SubmitReviewHeader,
  UpdateEncouragerHeader,
  type HeaderProps,
} from './headers'
import { acts, followLink } from './links/followLink'
import { pagePresentation } from './pagePresentation'
import { framed, ScreenFrame } from './ScreenFrame'
import { navigate } from './service/navigationService'
import { setLinkRules } from './service/openLink'
import { MainStackScreens } from './service/routes'
import { PromotionLanding, SpinTheWheel } from './tabs/BrowseStack'
import { MainTabs } from './tabs/MainTabs'
import { tabsAtBottom } from './tabsAtBottom'
import { fade, fromBottom } from './transitions'

const Stack = createNativeStackNavigator()

const AuthenticationStack = lazyScreen(
  async () => (await import('./AuthenticationStack')).AuthenticationStack,
)
const BarcodeScanner = lazyScreen(
  async () => (await import('@/screens/BarcodeScanner/BarcodeScanner')).BarcodeScanner,
)
const BarcodeScannerInfo = lazyScreen(
  async () => (await import('@/screens/BarcodeScannerInfo/BarcodeScannerInfo')).BarcodeScannerInfo,
)
const CheckoutStack = lazyScreen(async () => (await import('./CheckoutStack')).CheckoutStack)
const CQAStack = lazyScreen(async () => (await import('./CQAStack')).CQAStack)
const CustomerRegistration = lazyScreen(
  async () => (await import('@/screens/CustomerRegistration/CustomerRegistration')).CustomerRegistration,
)
const DeliveryInformationModal = lazyScreen(
  async () =>
    (await import('@/screens/DeliveryInformation/DeliveryInformationModal')).DeliveryInformationModal,
)
const FindInStore = lazyScreen(async () => (await import('@/screens/FindInStore/FindInStore')).FindInStore)
const HelpCentreStack = lazyScreen(async () => (await import('./HelpCentreStack')).HelpCentreStack)
const ImageCarouselModal = lazyScreen(
  async () => (await import('@/screens/ImageCarouselModal/ImageCarouselModal')).ImageCarouselModal,
)
const MessagesStack = lazyScreen(async () => (await import('./MessagesStack')).MessagesStack)
const OCLSignUpStack = lazyScreen(async () => (await import('./OCLSignUpStack')).OCLSignUpStack)
const Onboarding = lazyScreen(async () => (await import('@/screens/Onboarding/Onboarding')).Onboarding)
const OutofStock = lazyScreen(async () => (await import('@/screens/OutofStock/OutofStock')).OutofStock, {
  height: 400,
  marginHorizontal: Spacing.L,
  borderRadius: BorderRadius.LARGE,
  overflow: 'hidden',
})
const Reviews = lazyScreen(async () => (await import('@/screens/Reviews/Reviews')).Reviews)
const Resource = lazyScreen(async () => (await import('@/screens/Resource/Resource')).Resource)
const SecretDevMenu = lazyScreen(
  async () => (await import('@/screens/SecretDevMenu/SecretDevMenu')).SecretDevMenu,
)
const StoreInformation = lazyScreen(
  async () => (await import('@/screens/StoreInformation/StoreInformation')).StoreInformation,
)
const StoreLocator = lazyScreen(
  async () => (await import('@/screens/StoreLocator/StoreLocator')).StoreLocator,
)
const SubmitReview = lazyScreen(
  async () => (await import('@/screens/SubmitReview/SubmitReviewScreen')).SubmitReviewScreen,
)
const UpdateEncourager = lazyScreen(
  async () => (await import('@/screens/UpdateEncourager/UpdateEncourager')).UpdateEncourager,
)
const WebviewFeedback = lazyScreen(
  async () => (await import('@/screens/FeedbackWebview/WebviewFeedback')).WebviewFeedback,
)

const modal = { presentation: 'modal', ...fromBottom } as const
const containedModal = { presentation: 'containedModal', ...fromBottom } as const

const under = (Header: ComponentType<HeaderProps>) => ({
  headerShown: true,
  header: (props: HeaderProps) => <Header {...props} />,
})

/** Chooses the first screen when the app starts without a link. */
function useInitialRoute(): string {
  const asksForRegion = useFeatureEnabled(DecisionKeys.ENABLE_NL_APP)
  if (getOnboardingCompleted() && !(asksForRegion && areLocalesOpen())) return MainStackScreens.MAIN_TABS
  return asksForRegion ? MainStackScreens.REGION : MainStackScreens.ONBOARDING
}

/** The root stack: the tabs, and every screen that opens on top of them. */
export function MainStack() {
  const initialRoute = useInitialRoute()
  const { isNewOclLandingPageEnabled } = useNewOclLandingPageEnabled()
  const isOutdated = useFeatureEnabled(DecisionKeys.UPDATE_ENCOURAGER)

  // This also follows the latest link that arrived before the screens were mounted.
  useEffect(() => {
    setLinkRules(followLink, acts)
    return () => setLinkRules(undefined)
  }, [])
  // This effect runs after the link is followed, so that the update screen ends up on top.
  useEffect(() => {
    if (isOutdated) navigate(MainStackScreens.UPDATE_ENCOURAGER)
  }, [isOutdated])

  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      UNSTABLE_router={tabsAtBottom}
      screenOptions={(page) => ({ headerShown: false, presentation: pagePresentation(page) })}
      screenLayout={framed}
    >
      <Stack.Screen name={MainStackScreens.CQA} component={CQAStack} options={containedModal} />
      <Stack.Screen name={MainStackScreens.AUTHENTICATION} component={AuthenticationStack} options={modal} />
      <Stack.Screen
        name={MainStackScreens.CUSTOMER_REGISTRATION}
        component={CustomerRegistration}
        options={{ ...modal, ...under(CustomerRegistrationHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.CHECKOUT}
        component={CheckoutStack}
        // The shopper can swipe back between its steps, but cannot swipe the whole stack away.
        options={{ animation: 'slide_from_bottom', animationTypeForReplace: 'push', gestureEnabled: false }}
      />
      <Stack.Screen
        name={MainStackScreens.DELIVERY_INFORMATION_MODAL}
        component={DeliveryInformationModal}
        options={{ ...modal, ...under(DeliveryInformationModalHeader) }}
      />
      <Stack.Screen name={MainStackScreens.HELP_CENTER} component={HelpCentreStack} />
      <Stack.Screen
        name={MainStackScreens.IMAGE_CAROUSEL_MODAL}
        component={ImageCarouselModal}
        options={{ presentation: 'containedModal', animation: 'fade', animationMatchesGesture: true }}
      />
      <Stack.Screen name={MainStackScreens.MAIN_TABS} component={MainTabs} />
      <Stack.Screen name={MainStackScreens.MESSAGES} component={MessagesStack} options={containedModal} />
      <Stack.Screen
        name={MainStackScreens.ONBOARDING}
        component={Onboarding}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={MainStackScreens.REGION} {...composerPage('region', { isFront: true })} />
      <Stack.Screen name={MainStackScreens.PROMOTION_LANDING} component={PromotionLanding} />
      <Stack.Screen
        name={MainStackScreens.RESOURCE}
        component={Resource}
        options={{ ...modal, ...under(ResourceHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.REVIEWS}
        component={Reviews}
        options={{ ...modal, ...under(ReviewsHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.SUBMIT_REVIEW}
        component={SubmitReview}
        options={{ ...modal, ...under(SubmitReviewHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.OCL_SIGN_UP}
        component={OCLSignUpStack}
        options={isNewOclLandingPageEnabled ? modal : containedModal}
      />
      <Stack.Screen name={MainStackScreens.SECRET_DEV_MENU} component={SecretDevMenu} />
      <Stack.Screen
        name={MainStackScreens.FIND_IN_STORE}
        component={FindInStore}
        options={{ ...modal, ...under(FindInStoreHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.STORE_INFORMATION}
        component={StoreInformation}
        options={{ ...containedModal, ...under(StoreInformationHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.STORE_LOCATOR}
        component={StoreLocator}
        options={{ ...containedModal, ...under(StoreLocatorHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.WEBVIEW_FEEDBACK}
        component={WebviewFeedback}
        options={under(FeedbackWebviewHeader)}
      />
      <Stack.Screen
        name={MainStackScreens.SPIN_THE_WHEEL}
        component={SpinTheWheel}
        options={{ ...fromBottom, ...under(SpinTheWheelHeader) }}
      />
      <Stack.Screen
        name={MainStackScreens.UPDATE_ENCOURAGER}
        component={UpdateEncourager}
        options={under(UpdateEncouragerHeader)}
      />
      <Stack.Screen
        name={MainStackScreens.STORYBOOK}
        getComponent={() => Storybook}
        options={arrowHeader('storybook-header', () => 'Storybook', FontStyle.HEADING_TWO)}
      />
      <Stack.Screen
        name={MainStackScreens.OUTOFSTOCK}
        component={OutofStock}
        layout={({ children }) => <ScreenFrame isSheet>{children}</ScreenFrame>}
        options={{
          presentation: 'transparentModal',
          animation: 'fade',
          contentStyle: { backgroundColor: 'rgba(0,0,0,0.2)' },
        }}
      />
      <Stack.Screen name={MainStackScreens.PROMOTIONAL_CODES} {...composerPage('promotions/codes')} />
      <Stack.Screen
        name={MainStackScreens.PROMOTIONAL_OVERLAY}
        {...composerPage('promotions/overlay', { isSheet: true })}
        options={modal}
      />
      <Stack.Screen
        name={MainStackScreens.VERIFY_EMAIL_AFTER_REGISTRATION}
        {...composerPage('auth/verify-email-after-registration')}
      />
      <Stack.Group screenOptions={{ presentation: 'transparentModal', ...fade }}>
        <Stack.Screen
          name={MainStackScreens.BARCODE_SCANNER_INFO}
          component={BarcodeScannerInfo}
          options={arrowHeader(
            'scanner-info-header',
            () => translateTemplate`Barcode scanner info`,
            FontStyle.HEADING_TWO,
          )}
        />
        <Stack.Screen name={MainStackScreens.BARCODE_SCANNER} component={BarcodeScanner} />
        <Stack.Screen
          name={MainStackScreens.VERIFY_EMAIL_AFTER_SIGNIN}
          {...composerPage('auth/verify-email-after-signin', { isSheet: true })}
          options={modal}
        />
        <Stack.Screen name={MainStackScreens.COMPOSER_PREVIEW} {...composerPage()} />
        <Stack.Screen name={MainStackScreens.COMPOSER_PLAYGROUND} {...composerPage('playground')} />
      </Stack.Group>
    </Stack.Navigator>
  )
}
