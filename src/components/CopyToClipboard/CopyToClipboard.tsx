import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '../Touchable/Touchable'
import { useClipboard } from './useClipboard'

type CopyToClipboardProps = PropsWithChildren<{
  text?: string
  /** Shown once the text has been copied. */
  copiedText?: string
  /** Called before copying, even if there is no text. */
  onPress?: () => void
  /** Renders the children without making them pressable. */
  disabled?: boolean
  accessibilityLabel?: string
  accessibilityHint?: string
  containerStyles?: StyleProp<ViewStyle>
  copyToClipboardTestId?: string
}>

/** Copies a text when its children are pressed. */
export function CopyToClipboard(props: CopyToClipboardProps) {
  const copy = useClipboard()
  const copyToClipboard = () => {
    props.onPress?.()
    copy(props.text, props.copiedText)
  }
  if (props.disabled) return props.children
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      touchableTestId={props.copyToClipboardTestId}
      activeOpacity={1}
      hitSlop={4}
      onPress={copyToClipboard}
      style={props.containerStyles}
    >
      {props.children}
    </Touchable>
  )
}
