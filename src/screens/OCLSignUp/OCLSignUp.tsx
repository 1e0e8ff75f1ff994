/*
 * Shows the benefits and questions of the club above a sheet with the terms checkbox and the join
 * button. The checkbox state lives here and goes down to ClubTerms, so a press on the button can
 * judge it before anything is sent. That press ends in one of three ways: an error on the terms,
 * the card of a shopper who has one already, or a sign-up request followed by the confirmation
 * screen. The request's status comes from useOclSignUp and drives the button.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { trackOCLSignUp } from '@/analytics/tracking/account'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OCLBenefitsList } from '@/components/OCL/OCLBenefitsList/OCLBenefitsList'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { Text } from '@/components/Text/Text'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { openOwnCard } from '@/loyalty/openOwnCard'
import { push } from '@/navigation/service/navigationService'
import { OCLSignUpStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { ClubQuestions } from './components/ClubQuestions'
import { ClubTerms } from './components/ClubTerms'
import { useOclSignUp } from './useOclSignUp'

const styles = StyleSheet.create({
  page: { ...formColumn, paddingTop: Spacing.M, paddingBottom: Spacing.L },
  description: { marginHorizontal: SPACING_OUTSIDE, textAlign: 'center' },
  heading: { marginTop: Spacing.L, marginBottom: Spacing.M, textAlign: 'center' },
})

/** Explains the club and lets the shopper join. */
export function OCLSignUp() {
  const { user } = useAuthentication()
  const { hasOCL } = useLoyalty()
  const notifyFailure = useNotifyFailure()
  const onceOnTop = useOnceOnTop()
  const [signUp, { status }] = useOclSignUp()
  // Starts unticked, so a join needs a deliberate tick first.
  const [termsAccepted, setTermsAccepted] = useState(false)
  const [showTermsError, setShowTermsError] = useState(false)

  // Either change, ticking or unticking, clears an earlier error; it returns only with the next
  // press on join.
  const changeTerms = (accepted: boolean) => {
    setTermsAccepted(accepted)
    setShowTermsError(false)
  }

  // The order of the checks matters: terms and account id first, then an existing card, and the
  // request last. A shopper who has a card must therefore tick the box as well.
  const join = async () => {
    if (!termsAccepted || !user?.ochId) {
      // Unticked box: the error colour alone. Ticked box without an ochId: the colour and a
      // failure notice.
      setShowTermsError(true)
      // The box is ticked, so its error colour alone would not explain the problem.
      if (termsAccepted) notifyFailure()
      return
    }
    if (hasOCL) return openOwnCard()
    // The check above has already ruled out a missing user or ochId, so only the other three
    // fields need a fallback. The payload type wants strings: a null firstName is sent as ''.
    const { email, firstName, lastName, ochId } = user
    await signUp({ email: email ?? '', firstName: firstName ?? '', lastName: lastName ?? '', ochId })
    // Reached only if signUp resolves; a rejection leaves join at the await, with neither
    // confirmation nor tracking.
    onceOnTop(() => push(OCLSignUpStackScreens.OCL_SIGN_UP_CONFIRMATION))
    // Not awaited, so slow tracking holds nothing up.
    void trackOCLSignUp()
  }

  return (
    <Screen analyticsName="OCL Sign Up" screenTestId="ocl-sign-up">
      <ScrollView contentContainerStyle={styles.page}>
        <Text textTestId="ocl-benefits-screen-description" style={styles.description}>
          {translateTemplate`Orchard Club is our in-store and online loyalty programme where you collect points with every purchase and we will convert them into money off vouchers.`}
        </Text>
        <Text
          textTestId="ocl-benefits-screen-description"
          fontStyle={FontStyle.HEADING_THREE}
          accessibilityRole="header"
          style={styles.heading}
        >
          {translateTemplate`How Orchard Club works`}
        </Text>
        <OCLBenefitsList />
        <ClubQuestions headingStyle={styles.heading} />
      </ScrollView>
      <SheetContainer boxShadow>
        <ClubTerms accepted={termsAccepted} hasError={showTermsError} onChange={changeTerms} />
        <RequestButton
          type="primary"
          requestButtonTestId="ocl-benefits-screen-cta-touchable"
          buttonText={translateTemplate`Join Orchard Club`}
          accessibilityLabel={translateTemplate`Button to signup for Orchard Club`}
          accessibilityHint={translateTemplate`Takes you to a screen to join Orchard Club`}
          status={status}
          onPress={join}
        />
      </SheetContainer>
    </Screen>
  )
}
