/*
 * Supplies the controls at the foot of the onboarding slides, as components that share the
 * SlideActionsProps. The slide list refers to these components, and the callbacks that move
 * between slides or open a sign-in reach them as props. The two permission slides go through
 * Question, which asks the system first and moves on afterwards, while the other slides call the
 * callbacks from their own buttons. The time of an open question is the only state kept here, and
 * it lives inside Question.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackGuestContinue } from '@/analytics/tracking/authentication'
import { useAlert } from '@/components/Alert/AlertContext'
import { AuthenticationActions } from '@/components/Authentication/AuthenticationActions'
import { Button } from '@/components/Button/Button'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { GuestContinue } from '@/components/GuestContinue/GuestContinue'
import {
  OnboardingSlideAction,
  type OnboardingSlideActionProps,
} from '@/components/Onboarding/OnboardingSlideAction'
import { askForATTPermission, askForNotificationsPermission } from '@/hooks/permissions'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { logError } from '@/utils/log'
import { WelcomeBanner } from './WelcomeBanner'

/** The props of the buttons at the bottom of a slide. */
export type SlideActionsProps = {
  /** On the last slide, this opens the app. */
  moveToNextSlide(): void
  navigateToLogin(): void
  navigateToSignUp(): void
  /** True during a sign-in, and until the session has been checked. */
  loading: boolean
}

const styles = StyleSheet.create({
  joined: { alignItems: 'center', marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
  link: { color: Colours.INTERACTIVE_LIGHT, textAlign: 'center' },
})

/**
 * The button follows the loading prop, while WelcomeBanner fetches its own data and has its own
 * loading state. A slow or failed discount code therefore does not hold up the button.
 */
export function WelcomeActions({ moveToNextSlide, loading }: SlideActionsProps) {
  return (
    <>
      <WelcomeBanner />
      <OnboardingSlideAction
        actionText={translateTemplate`Get started`}
        actionAccessibilityLabel={translateTemplate`Tap to get started with onboarding`}
        actionAccessibilityHint={translateTemplate`Navigate to the next slide to start setting preferences for the app`}
        backgroundColor={Colours.MINT_50_TINT}
        onboardingSlideActionTestId="onboarding-slide-welcome"
        loading={loading}
        onPress={moveToNextSlide}
      />
    </>
  )
}

/**
 * onPress is left out because Question sets it itself after spreading the remaining props, so a
 * caller's handler would be overwritten.
 */
type QuestionProps = Omit<OnboardingSlideActionProps, 'onPress'> & {
  /** Settles once the shopper has answered. */
  ask(): Promise<unknown>
  moveToNextSlide(): void
}

/** The system's dialog covers the app, so a press after this many milliseconds means that no dialog appeared. */
const DIALOG_TIMEOUT = 2000

/** Shows the system's permission dialog once, and moves on whatever the answer is. */
function Question({ ask, moveToNextSlide, ...action }: QuestionProps) {
  // Holds the start time of the question that is still open, or undefined when there is none. A
  // ref changes at once, so a second press sees it even before the next render.
  const askedAt = useRef<number>(undefined)
  const press = async () => {
    // This clock only runs forward, so changing the phone's date or time does not disturb the
    // difference below.
    const now = performance.now()
    // A question is already open, so this press must not ask again. With the first press at 1000
    // ms, one at 1800 ms is 800 ms later and is ignored, while one at 3500 ms is 2500 ms later and
    // moves on. The stored time stays that of the first press, so repeated taps do not lengthen
    // the wait.
    if (askedAt.current !== undefined) {
      if (now - askedAt.current > DIALOG_TIMEOUT) moveToNextSlide()
      return
    }
    // Must be set before the await, since further presses can arrive while the request is pending.
    askedAt.current = now
    // A failed request is logged and then counts as answered. Without the catch, the two
    // statements after it would be skipped, leaving the question marked as open.
    await ask().catch((failure: unknown) =>
      logError({ scope: 'Onboarding', message: 'A permission was not asked for', error: failure }),
    )
    // Cleared so that a later press on this slide asks afresh instead of being measured against
    // this question.
    askedAt.current = undefined
    moveToNextSlide()
  }
  return <OnboardingSlideAction {...action} onPress={() => void press()} />
}

/**
 * Ignores the loading prop, because Question does its own waiting and a permission does not depend
 * on the sign-in.
 */
export function TrackingActions({ moveToNextSlide }: SlideActionsProps) {
  return (
    <Question
      actionText={translateTemplate`Set app tracking preferences`}
      actionAccessibilityLabel={translateTemplate`Tap to set app tracking preferences`}
      actionAccessibilityHint={translateTemplate`It will open a dialog to ask whether you want to allow app tracking or not`}
      backgroundColor={Colours.BLUSH_50_TINT}
      onboardingSlideActionTestId="onboarding-slide-att"
      ask={askForATTPermission}
      moveToNextSlide={moveToNextSlide}
    />
  )
}

/**
 * Differs from TrackingActions in its texts, colour and permission; the handling of presses is the
 * same.
 */
export function NotificationActions({ moveToNextSlide }: SlideActionsProps) {
  return (
    <Question
      actionText={translateTemplate`Set notification preferences`}
      actionAccessibilityLabel={translateTemplate`Tap to set notification preferences`}
      actionAccessibilityHint={translateTemplate`It will open a dialog to ask whether you want to allow push notifications`}
      backgroundColor={Colours.POWDER_50_TINT}
      onboardingSlideActionTestId="onboarding-slide-notifications"
      ask={askForNotificationsPermission}
      moveToNextSlide={moveToNextSlide}
    />
  )
}

/**
 * A function, so that the text is translated as the alert opens and not once while the module
 * loads.
 */
const joinedInStore = () =>
  translateTemplate`If you joined in store, your points are linked automatically as soon as you create an online account.\n\nPlease use the same e-mail address and name that you gave in store.\n\nIf anything doesn't work, our Help Centre is there for you.`

export function LoyaltyActions({ moveToNextSlide, navigateToSignUp }: SlideActionsProps) {
  const { alert, closeAlert } = useAlert()
  const register = () => {
    closeAlert()
    // On the last slide this opens the tabs, and the registration then opens on top of them.
    moveToNextSlide()
    navigateToSignUp()
  }
  // Opening the alert neither changes the slide nor starts a registration; both wait for its
  // Continue button, which calls register.
  const explain = () =>
    alert(
      translateTemplate`Already joined in store?`,
      joinedInStore(),
      undefined,
      <Button
        type="primary"
        touchableTestId="onboarding-ocl-in-store-continue"
        textTestId="onboarding-ocl-in-store-continue-text"
        text={translateTemplate`Continue`}
        accessibilityLabel={translateTemplate`Tap to continue`}
        accessibilityHint={translateTemplate`Continues onboarding slides`}
        onPress={register}
      />,
      { closable: true, textAlignment: 'left' },
    )
  return (
    <>
      <OnboardingSlideAction
        actionText={translateTemplate`Continue`}
        actionAccessibilityLabel={translateTemplate`Tap to get continue with onboarding`}
        actionAccessibilityHint={translateTemplate`Navigate to the next slide to continue setting preferences for the app`}
        backgroundColor={Colours.KELP_50_TINT}
        onboardingSlideActionTestId="onboarding-slide-ocl"
        onPress={moveToNextSlide}
      />
      <View style={styles.joined}>
        <FauxLink
          text={translateTemplate`I joined in store`}
          textStyle={styles.link}
          accessibilityLabel={translateTemplate`Navigate to in store OCL`}
          accessibilityHint={translateTemplate`Tap to view in store OCL guide`}
          fauxLinkTestId="onboarding-slide-notifications-secondary-content-link"
          onPress={explain}
        />
      </View>
    </>
  )
}

export function AccountActions(props: SlideActionsProps) {
  // The choice is recorded before the move, because on the last slide the move opens the app.
  const goOnAsGuest = () => {
    trackGuestContinue('onboarding')
    props.moveToNextSlide()
  }
  return (
    <AuthenticationActions
      onPressSignUp={props.navigateToSignUp}
      onPressLogin={props.navigateToLogin}
      loginIsLoading={props.loading}
      // This button is never blocked by a sign-in that the shopper has abandoned.
      tertiaryAction={<GuestContinue loading={false} supportDarkMode={false} onContinue={goOnAsGuest} />}
    />
  )
}
