import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'
import { useTextProps, type TextProps } from './Text'

type AnimatedTextProps = Omit<TextProps, 'style'> & { style: ComponentProps<typeof Animated.Text>['style'] }

/** The app's text in a style with animated values, which costs far more to draw. */
export function AnimatedText({ style, ...props }: AnimatedTextProps) {
  const { look, ...text } = useTextProps(props)
  return <Animated.Text {...text} style={[look, style]} />
}
