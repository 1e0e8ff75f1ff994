/*
 * A full-size box around its children; `style` comes last, so a caller can override the height or
 * width.
 */
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type BackgroundProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>

/** Fills its parent. */
export const Background = ({ style, children }: BackgroundProps) => (
  <View style={[{ height: '100%', width: '100%' }, style]}>{children}</View>
)
