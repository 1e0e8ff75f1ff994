import type { ComponentProps } from 'react'
import Animated from 'react-native-reanimated'
import { useTextProps, type TextProps } from './Text'

type AnimatedTextProps = Omit<TextProps, 'style'> & { style: ComponentProps<typeof Animated.Text>['style'] }

/** Like `Text`, but its style may hold animated values. It is much more expensive to render. */
export function AnimatedText({ style, ...props }: AnimatedTextProps) {
  const { look, ...text } = useTextProps(props)
  return <Animated.Text {...text} style={[look, style]} />
}
