/*
 * Renders a checkbox for the terms and a button to join, and takes the shopper from the press to
 * the welcome page. A tick is kept both in state, for drawing, and in a ref, for the delayed
 * press. `join` checks the ref, sends the request and, unless success is confirmed, finds out
 * whether the shopper has a card after all. What `join` throws is caught at the button and shown
 * as one general message.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnalyticEvents, AppsFlyerEvents } from '@/analytics/events'
import { useApiGateway } from '@/backend/useApiGateway'
import { FormError } from '@/components/Form/FormError'
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { textOf } from '@/composer/pressOf'
import type { WidgetProps } from '@/composer/widget'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { openOwnCard } from '@/loyalty/openOwnCard'
import { useCheckFailedJoin } from '@/loyalty/useCheckFailedJoin'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens, OCLSignUpStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { translateTemplate } from '@/regional/translation'
import { bareColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { logError } from '@/utils/log'
import { Button } from '../Button/Button'
import { HtmlWidget } from '../Html/HtmlWidget'
import { apigatewayCustomerLoyaltySignup } from './apigatewayCustomerLoyaltySignup'

type Properties = { button: { text?: string }; checkbox: { label?: string } }
/**
 * Any level may be missing or null. The id is read for the log entry and is not sent with the
 * sign-up.
 */
type Session = { customer_session_1_0_0?: { data?: { ochId?: string } | null } | null }

type RewardsRegistrationProps = Partial<Pick<WidgetProps<Properties>, 'properties' | 'testID'>> & {
  resolveParamValues?: Session
}

const styles = StyleSheet.create({
  form: { ...bareColumn, gap: Spacing.M },
  label: { flex: 1 },
})

/** Signs the shopper up for the loyalty programme. */
export function RewardsRegistration(props: RewardsRegistrationProps) {
  // The parts derive their test IDs from this one, so the default gives
  // `rewards-registration-button`.
  const { properties, resolveParamValues, testID = 'rewards-registration' } = props
  const { request, loading } = useApiGateway()
  const { hasOCL } = useLoyalty()
  const checkFailedJoin = useCheckFailedJoin()
  const onceOnTop = useOnceOnTop()
  const tellIfLeft = useTellIfLeft()
  const [isAccepted, setAccepted] = useState(false)
  // An empty string means that there is no error to show.
  const [error, setError] = useState('')
  // Keeps the button's loader on during `checkFailedJoin`, which starts after the sign-up request
  // has returned.
  const [isAsking, setAsking] = useState(false)
  // The button acts a moment after its press, and the box may be unticked in between.
  const accepted = useRef(false)

  // The ref changes at once, while the new state is first seen in the next render. Either change
  // of the box also clears an earlier error.
  const change = (next: boolean) => {
    accepted.current = next
    setAccepted(next)
    setError('')
  }

  const join = async () => {
    // `isAccepted` would be the value from the render that created this function. After tick,
    // press and untick it could still be true here, while the ref is already false.
    if (!accepted.current) return setError(translateTemplate`You must agree to the terms & conditions`)
    setError('')
    // A shopper who already has a card is taken to it, and no sign-up is sent.
    if (hasOCL) return openOwnCard()
    const { body, error: failure } = await request(apigatewayCustomerLoyaltySignup)({})
    // A missing body, or one of another shape, leaves both fields undefined. That is neither
    // success nor refusal, and the code below keeps the difference.
    const { success, message } = (body && 'loyaltySignup' in body && body.loyaltySignup) || {}
    // The comparison is strict, so an undefined `success` goes through the check as well.
    if (success !== true) {
      // The backend's own message is preferred, then that of the failed request. Both go to the
      // log, and the shopper sees a general text instead.
      logError({
        scope: 'Loyalty',
        message: message ?? failure?.message ?? '',
        error: 'rewards registration was submitted but failed',
        meta: { ochId: resolveParamValues?.customer_session_1_0_0?.data?.ochId ?? '' },
      })
      setAsking(true)
      // Only `false` is the backend's refusal. Without it the shopper may have joined, whatever the gateway has responded.
      const standing = await checkFailedJoin({ wasAnswerLost: success !== false })
      setAsking(false)
      // The throw reaches the `catch` at the button, which shows the general error. The text of
      // this `Error` is not displayed.
      if (standing === 'noCard') throw new Error('The shopper has not joined')
      // Any other standing ends here without the welcome page and without an error. One such case
      // is a refused shopper who turns out to have a card, which is opened instead.
      if (standing !== 'joined') return
    }
    // Navigates through the root stack, because this widget may be on any page.
    onceOnTop(() =>
      navigate(MainStackScreens.OCL_SIGN_UP, { screen: OCLSignUpStackScreens.OCL_SIGN_UP_CONFIRMATION }),
    )
  }

  return (
    <View testID={testID} style={styles.form}>
      <View>
        <LinkedCheckBox
          formCheckBoxContainerTestId={`${testID}-checkbox`}
          value={isAccepted}
          error={!!error && !isAccepted}
          accessibilityLabel={translateTemplate`Tap to accept or not accept the orchard club terms and conditions`}
          accessibilityHint={translateTemplate`Orchard club terms and conditions acceptance checkbox`}
          onChange={change}
        >
          <View style={styles.label}>
            <HtmlWidget properties={{ content: textOf(properties?.checkbox?.label) }} />
          </View>
        </LinkedCheckBox>
        <FormError error={error} formErrorTestId={`${testID}-error`} />
      </View>
      <Button
        type="primary"
        text={textOf(properties?.button?.text)}
        accessibilityLabel={translateTemplate`Tap to join Orchard club`}
        accessibilityHint={translateTemplate`Submits the Orchard club registration form`}
        testID={`${testID}-button`}
        showLoader={loading || isAsking}
        disabled={!isAccepted}
        analytics={{
          eventName: AnalyticEvents.OCL_SIGN_UP_TAP,
          eventParams: { tnc_accepted: isAccepted },
          af_eventName: AppsFlyerEvents.OCL_SIGN_UP,
        }}
        onPress={() => void tellIfLeft(join()).catch(() => setError(translateTemplate`Something went wrong`))}
      />
    </View>
  )
}
