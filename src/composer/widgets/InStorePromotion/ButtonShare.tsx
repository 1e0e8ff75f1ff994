import { StyleSheet } from 'react-native'
import { useShare } from '@/components/ShareButton/useShare'
import type { PressProperties } from '@/composer/pressOf'
import { actionFeedback } from '@/platform/haptics'
import { INPUT_HEIGHT } from '@/theme/sizes'
import { ButtonIcon } from '../ButtonIcon/ButtonIcon'

type ButtonShareProps = Pick<PressProperties, 'analytics' | 'accessibility'> & { message?: string }

const styles = StyleSheet.create({
  button: { width: INPUT_HEIGHT, height: INPUT_HEIGHT, alignItems: 'center', justifyContent: 'center' },
})

/** Opens the share sheet with a message. */
export function ButtonShare({ message, analytics, accessibility }: ButtonShareProps) {
  const share = useShare()
  return (
    <ButtonIcon
      properties={{ icon: { type: 'Share', size: 28 }, analytics, accessibility }}
      onPress={() => {
        actionFeedback()
        // A failure needs no message: the shopper can see that nothing was shared.
        share({ message }).catch(() => undefined)
      }}
      style={styles.button}
    />
  )
}
