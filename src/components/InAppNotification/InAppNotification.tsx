/*
 * Draws a banner that slides in when its text becomes non-empty and slides out when the text is
 * emptied. The text comes in as a prop, and an effect turns each change between empty and
 * non-empty into an animation of one shared offset. Once the slide out has finished, state is set
 * that lets the component render nothing. It has no timer and never clears the text itself: the
 * close button asks the notification context to do so.
 */
import { use, useEffect, useState } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useAlertAnnouncement } from '@/platform/screenReader'
import { useStatusBarHeight } from '@/platform/statusBar'
import { TopLayer } from '@/platform/topLayer'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useIsScreenReaderOn } from '@/utils/screenReader'
import { unbroken } from '@/utils/text'
import { FauxLink } from '../FauxLink/FauxLink'
import { CrossIcon } from '../icons/CrossIcon'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { useInAppNotification, type NotificationVariant } from './InAppNotificationContext'

export type InAppNotificationProps = {
  /** An empty text hides the banner. */
  notification?: string
  variant?: NotificationVariant
  /**
   * Without it the message cannot be pressed, though the close button still works.
   */
  onPress?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
}

/**
 * The vertical offset of the hidden banner. At 0 it rests in its place.
 */
const ABOVE = -100
const SLIDE = { duration: 180 }

const notificationColours = {
  error: { backgroundColor: Colours.ERROR },
  errorText: { color: Colours.WHITE },
  errorIcon: { color: Colours.WHITE },
}
/**
 * The info variant sets no text colour, so the text component keeps its own.
 */
const getVariantColours = (variant: NotificationVariant) =>
  variant === 'error'
    ? {
        container: notificationColours.error,
        text: notificationColours.errorText,
        icon: notificationColours.errorIcon,
      }
    : {
        container: { backgroundColor: Colours.BACKGROUND },
        text: undefined,
        icon: { color: Colours.INTERACTIVE },
      }

/**
 * The banner is positioned absolutely so that it pushes nothing down. It needs the `zIndex`
 * because the provider renders it before its children, which would otherwise be drawn over it.
 * `elevation` gives the shadow on Android.
 */
const sheet = createStyles({
  banner: {
    position: 'absolute',
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: BorderRadius.SMALL,
    shadowColor: { light: Colours.DARK, dark: Colours.MEDIUM_GREY },
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 20,
    elevation: 10,
  },
  message: { flex: 1, paddingVertical: Spacing.M, paddingLeft: Spacing.M },
  cross: { padding: Spacing.M },
})

/** A short message that slides in from above. */
export function InAppNotification(props: InAppNotificationProps) {
  const { notification = '', variant = 'info', onPress } = props
  const { closeInAppNotification } = useInAppNotification()
  const styles = useStyles(sheet)
  const colours = getVariantColours(variant)
  const backgroundColor = useColour(colours.container.backgroundColor)
  const crossColour = useColour(colours.icon.color)
  // This is null outside a safe area provider, where the library's `useSafeAreaInsets` would
  // throw. The side insets then count as 0.
  const insets = use(SafeAreaInsetsContext)
  const place = {
    top: useStatusBarHeight() + 10,
    left: (insets?.left ?? 0) + SPACING_OUTSIDE,
    right: (insets?.right ?? 0) + SPACING_OUTSIDE,
  }
  const isShown = notification !== ''
  // The last message is kept, so that the banner still shows it while it slides away.
  const [message, setMessage] = useState(notification)
  // React allows state to be set during a render if a condition ends the loop. Here the two texts
  // are equal on the next pass, and the old message is never painted in place of the new one.
  if (isShown && notification !== message) setMessage(notification)
  // Starts as true so that a banner without a text renders nothing at first.
  const [isGone, setGone] = useState(true)
  const offset = useSharedValue(ABOVE)
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  // Depends on whether there is a text, not on which, so replacing one message with another does
  // not repeat the slide.
  useEffect(() => {
    if (isShown) setGone(false)
    offset.set(
      withTiming(isShown ? 0 : ABOVE, SLIDE, (hasFinished) => {
        // `hasFinished` is false if another animation interrupts this one. A message that arrives
        // during the slide out therefore does not get its banner removed. The callback runs on the
        // UI thread, so the state change has to be scheduled on the React Native thread.
        if (hasFinished && !isShown) scheduleOnRN(setGone, true)
      }),
    )
  }, [isShown, offset])

  // Gets the current text, not the kept `message`, so it is empty during the slide out.
  useAlertAnnouncement(notification)
  const isScreenReaderOn = useIsScreenReaderOn()

  // Both conditions are needed. On the first render with a text, `isGone` is still true because
  // the effect has not run, and during the slide out `isShown` is already false.
  if (isGone && !isShown) return null
  const banner = (
    <Animated.View
      testID={`in-app-notification-${variant}`}
      accessibilityRole="alert"
      style={[styles.banner, place, { backgroundColor }, slide]}
    >
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        accessibilityHint={props.accessibilityHint}
        disabled={!onPress}
        onPress={() => onPress?.()}
        style={styles.message}
      >
        <Text fontStyle={FontStyle.MEDIUM} textTestId="in-app-notification-text" style={colours.text}>
          {unbroken(message)}
        </Text>
      </Touchable>
      {/* The button is beside the row, not inside it, where the keyboard and screen readers could not reach it. */}
      <FauxLink
        fauxLinkTestId="in-app-notification-close-button"
        accessibilityLabel={translateTemplate`Close`}
        accessibilityHint={translateTemplate`Tap to close`}
        icon={<CrossIcon svgTestID="in-app-notification-close-button-icon" size={24} color={crossColour} />}
        onPress={closeInAppNotification}
        style={styles.cross}
      />
    </Animated.View>
  )
  // The top layer would pull VoiceOver away from where the shopper is. The notice is heard even if a sheet covers it.
  return isScreenReaderOn ? banner : <TopLayer>{banner}</TopLayer>
}
