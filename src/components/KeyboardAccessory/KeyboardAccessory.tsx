import { Keyboard, KeyboardAvoidingView, View } from 'react-native'
import { device } from '@/platform/device'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { useIsKeyboardShown } from '@/utils/useIsKeyboardShown'
import { FauxLink } from '../FauxLink/FauxLink'

const sheet = createStyles({
  // Over the whole app, so that it knows how much of it the keyboard covers.
  area: { position: 'absolute', inset: 0, zIndex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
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
  const isShown = useIsKeyboardShown()
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.area}>
      {isShown && (
        <View style={styles.bar}>
          <FauxLink
            fauxLinkTestId="keyboard-accessory-done"
            accessibilityRole="button"
            text={translateTemplate`Done`}
            onPress={() => Keyboard.dismiss()}
            style={styles.done}
          />
        </View>
      )}
    </KeyboardAvoidingView>
  )
}

/** Closes the keyboard of an Android phone, which not every field's keys do. */
export const KeyboardAccessory = () => (device.os === 'android' ? <Bar /> : null)
