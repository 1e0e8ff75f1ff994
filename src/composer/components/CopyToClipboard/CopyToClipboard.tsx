import { useClipboard } from '@/components/CopyToClipboard/useClipboard'
import { Touchable, type TouchableProps } from '../Touchable/Touchable'

type PassedOn =
  'children' | 'style' | 'onPress' | 'analytics' | 'testID' | 'accessibilityLabel' | 'accessibilityHint'

type CopyToClipboardProps = Pick<TouchableProps, PassedOn> & {
  text?: string
  /** Shown once the text has been copied. */
  copiedText?: string
}

/** Copies a text when its children are pressed, and reports the press. */
export function CopyToClipboard({ text, copiedText, onPress, ...rest }: CopyToClipboardProps) {
  const copy = useClipboard()
  return (
    <Touchable
      {...rest}
      accessibilityRole="button"
      onPress={() => {
        onPress?.()
        // A layout may have sent a number.
        copy(String(text ?? ''), copiedText)
      }}
    />
  )
}
