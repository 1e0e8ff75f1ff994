import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { styles } from './styles'

export type CardProps = PropsWithChildren<{
  variant?: 'default' | 'preferred' | 'loading'
  /** Applied last. */
  style?: StyleProp<ViewStyle>
}>

/** A raised surface. It looks the same in both schemes. */
export const Card = ({ variant = 'default', style, children }: CardProps) => (
  <View style={[styles.card, styles[variant], style]}>{children}</View>
)
