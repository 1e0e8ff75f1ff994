import type { ReactNode } from 'react'
import { Platform, View } from 'react-native'

type ReadAsProps = { label: string; text: string; children: ReactNode }

const styles = { flexShrink: 1 }

/**
 * Has phones read both the label and the words of the text in it. By themselves they read only the label, and VoiceOver not
 * even the hint. Browsers read all three.
 */
export const ReadAs = ({ label, text, children }: ReadAsProps) =>
  Platform.OS === 'web' ? (
    children
  ) : (
    <View accessible accessibilityLabel={text.includes(label) ? text : `${label}. ${text}`} style={styles}>
      {children}
    </View>
  )
