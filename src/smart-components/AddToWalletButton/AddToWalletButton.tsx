/*
 * Asks the backend for a pass of the shopper's card and hands it to the wallet of the phone's
 * system. A press runs from `handleAddToWallet` through the request of `useGetPass` to `savePass`,
 * and a failure in either step ends in the log and a notice. The status of the request also drives
 * the view: it blocks further presses, shows the spinner and widens the container.
 */
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { SvgText } from '@/components/icons/ForeignSvg'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { Touchable } from '@/components/Touchable/Touchable'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { device } from '@/platform/device'
import { actionFeedback } from '@/platform/haptics'
import { PassKitManager, WalletManager } from '@/platform/wallet'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { useAuthentication } from '@/utils/authentication'
import { logSink } from '@/utils/logSink'
import { appleWalletButton, saveToGooglePayDark, saveToGooglePayLight } from './badges'
import { useGetPass } from './useGetPass'

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', overflow: 'hidden' },
})
/** The extra room that the container needs for the spinner. */
const SPINNER_ROOM = 40

/**
 * The height follows from proportions of 157 by 49, so a width of 160 gives about 49.9.
 */
const appleBadge = {
  xml: appleWalletButton,
  testID: 'apple-wallet-button-svg',
  width: 160,
  height: (160 * 49) / 157,
  borderRadius: 10,
  backgroundColor: Colours.APPLE_BRAND_BLACK,
}
const googleBadge = { testID: 'google-wallet-button-svg', width: 260, height: 41.6, borderRadius: 5 }

/** The wallet vendors require their own badges, on a background of the badge's colour. */
function getButtonSvg(isDark: boolean) {
  // iOS has one badge for both colour schemes. Elsewhere the scheme decides, and the light badge
  // is the one for the dark scheme, so that it stands out from the screen.
  if (device.os === 'ios') return appleBadge
  return isDark
    ? { ...googleBadge, xml: saveToGooglePayLight, backgroundColor: Colours.WHITE }
    : { ...googleBadge, xml: saveToGooglePayDark, backgroundColor: Colours.BLACK }
}

const savePass = (pass: unknown) =>
  device.os === 'ios' ? PassKitManager.addPass(pass) : WalletManager.saveToWallet(pass)

/** Puts the shopper's card into the phone's wallet. */
export function AddToWalletButton() {
  const { user } = useAuthentication()
  const { oclCard } = useLoyalty()
  const notifyFailure = useNotifyFailure()
  const [getPass, { status }] = useGetPass()
  // The rest, `ground`, is the radius and background colour. It styles the container, so the room
  // for the spinner has the badge's colour too.
  const { xml, testID, width, height, ...ground } = getButtonSvg(useIsDark())

  // The status follows the request for the pass alone, not the saving that comes after it.
  const isLoading = status === AsyncStatus.LOADING
  const room = useSharedValue(0)
  useEffect(() => {
    // While loading, the width grows from 160 to 200 for Apple's badge, or from 260 to 300 for
    // Google's, and it shrinks back afterwards.
    room.set(withTiming(isLoading ? SPINNER_ROOM : 0, { duration: 190, easing: Easing.out(Easing.ease) }))
  }, [room, isLoading])
  const widened = useAnimatedStyle(() => ({ width: width + room.get() }))

  const handleAddToWallet = () => {
    // Without a signed-in user or a known card a press does nothing, not even the haptic feedback.
    if (!user || !oclCard) return
    actionFeedback()
    const name = [user.firstName, user.lastName].filter(Boolean).join(' ')
    // The promise of `savePass` is returned from `then`, so the `catch` covers a refusal by the
    // wallet as well as a failed request.
    getPass({ name, cardNumber: oclCard })
      .then(({ pass }) => savePass(pass))
      .catch(({ message, stack }: Error) => {
        logSink.error(`Failed to add OCL pass to the wallet: ${message}`, { stack })
        notifyFailure()
      })
  }

  // Any status other than idle disables the button, not only loading. `widened` comes last in the
  // styles because it holds the animated width.
  return (
    <Animated.View style={[styles.container, ground, { height }, widened]}>
      <Touchable
        touchableTestId="add-to-wallet-button-touchable"
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Add your card to the wallet`}
        aria-busy={isLoading}
        disabled={status !== AsyncStatus.IDLE}
        onPress={handleAddToWallet}
      >
        <SvgText xml={xml} testID={testID} width={width} height={height} />
      </Touchable>
      {isLoading && (
        <ActivityIndicator
          testID="add-to-wallet-button-pending-indicator"
          size="small"
          color={Colours.WHITE}
        />
      )}
    </Animated.View>
  )
}
