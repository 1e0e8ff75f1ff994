import type { ReactNode } from 'react'
import { Platform, type StyleProp, type ViewStyle } from 'react-native'
import { Pressable } from './pressable'

type WholeLinkProps = {
  onPress(): void
  accessibilityLabel?: string
  accessibilityHint?: string
  /** Makes the link as wide as its text. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Put this around a text that is one link from its first word to its last. VoiceOver would press the point of the screen
 * where such a text was when it was first read, even if the page has scrolled since.
 */
export const WholeLink = ({ children, ...link }: WholeLinkProps) =>
  Platform.OS === 'ios' ? (
    <Pressable accessibilityRole="link" {...link}>
      {children}
    </Pressable>
  ) : (
    children
  )

/** Spread this on the texts in it, which VoiceOver then leaves out. */
export const withinWholeLink = Platform.OS === 'ios' ? { accessible: false } : undefined
