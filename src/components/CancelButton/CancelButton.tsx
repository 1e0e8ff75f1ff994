/*
 * Renders a text link that closes the keyboard and then tells its owner about the press.
 */
import { Keyboard, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FauxLink } from '../FauxLink/FauxLink'

type CancelButtonProps = { onPress?: () => void; disabled?: boolean }

/** The "Cancel" button beside a search field. */
export function CancelButton({ onPress, disabled }: CancelButtonProps) {
  // The touch area reaches beyond the link above and below, but not sideways.
  return (
    <View style={{ marginLeft: Spacing.M, justifyContent: 'center' }}>
      <FauxLink
        fauxLinkTestId="cancel-button"
        text={translateTemplate`Cancel`}
        accessibilityLabel={translateTemplate`Cancels your current action`}
        disabled={disabled}
        hitSlop={{ top: Spacing.M, bottom: Spacing.M }}
        onPress={() => {
          // The keyboard is dismissed even when no `onPress` is given.
          Keyboard.dismiss()
          onPress?.()
        }}
      />
    </View>
  )
}
