/*
 * Draws text with a bar beneath it, made from the bottom border of a view around the text. Both
 * colours pass through the theme hook before they reach the styles, while the font props go on to
 * the text.
 */
import { StyleSheet, View } from 'react-native'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Text, type TextProps } from '../Text/Text'

export type TextUnderlineProps = {
  text: string
  textColor?: string | ColourPair
  borderBottomColor?: string | ColourPair
  borderBottomWidth?: number
  textTestID?: string
} & Pick<TextProps, 'fontStyle' | 'allowFontScaling' | 'maxFontSizeMultiplier'>

const styles = StyleSheet.create({
  // The container shrinks to the text, so that the bar is as wide as the text.
  container: { alignSelf: 'flex-start' },
})

export function TextUnderline(props: TextUnderlineProps) {
  const { text, textColor, borderBottomColor: bar, borderBottomWidth, textTestID: id, ...rest } = props
  const color = useColour(textColor ?? Colours.BRAND_PRIMARY)
  // Without a colour the border is transparent but keeps its width, so the layout stays the same.
  const borderBottomColor = useColour(bar ?? 'transparent')
  return (
    <View testID={id} style={[styles.container, { borderBottomColor, borderBottomWidth }]}>
      <Text {...rest} textTestId={`${id}-text`} style={{ color }}>
        {text}
      </Text>
    </View>
  )
}
