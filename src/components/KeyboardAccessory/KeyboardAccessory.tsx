import { Keyboard, View } from 'react-native'
import { device } from '@/platform/device'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { useIsKeyboardShown } from '@/utils/useIsKeyboardShown'
import { FauxLink } from '../FauxLink/FauxLink'

const sheet = createStyles({
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    backgroundColor: {
      light: Colours.BACKGROUND_LIGHT_ALTERNATIVE,
      dark: Colours.BACKGROUND_DARK_ALTERNATIVE,
    },
  },
  done: { minHeight: 44, paddingHorizontal: Spacing.M },
})

function Bar() {
  const styles = useStyles(sheet)
  return (
    useIsKeyboardShown() && (
      <View style={styles.bar}>
        <FauxLink
          fauxLinkTestId="keyboard-accessory-done"
          accessibilityRole="button"
          text={translateTemplate`Done`}
          // The bar is tall enough to tap. Extra touch area would steal presses from the bottom of the screen above.
          hitSlop={0}
          onPress={() => Keyboard.dismiss()}
          style={styles.done}
        />
      </View>
    )
  )
}

/**
 * A bar that closes the Android keyboard, as not every keyboard has a key for that. It sits below the screens, so it
 * covers nothing.
 */
export const KeyboardAccessory = () => (device.os === 'android' ? <Bar /> : null)
