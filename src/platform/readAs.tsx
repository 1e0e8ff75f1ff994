import { cloneElement, type ReactElement } from 'react'
import { Platform, View, type TextProps } from 'react-native'

type ReadAsProps = { label: string; text: string; children: ReactElement<TextProps> }

const styles = { flexShrink: 1 }

/**
 * Has phones read both the label and the words of the text in it. By themselves they read only the label, and VoiceOver not
 * even the hint. Browsers read all three.
 */
export function ReadAs({ label, text, children }: ReadAsProps) {
  if (Platform.OS === 'web') return children
  const accessibilityLabel = text.includes(label) ? text : `${label}. ${text}`
  // On a tile, TalkBack would take an accessible view for another stop and leave it out of what it reads for the tile.
  if (Platform.OS === 'android')
    return cloneElement(children, { accessibilityLabel, accessibilityHint: undefined })
  return (
    <View accessible accessibilityLabel={accessibilityLabel} style={styles}>
      {children}
    </View>
  )
}
