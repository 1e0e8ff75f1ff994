import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { SPACING_OUTSIDE } from '@/theme/sizes'

type DividerProps = { colour?: string | ColourPair; style?: StyleProp<ViewStyle> }

const styles = StyleSheet.create({
  rule: { margin: SPACING_OUTSIDE, borderBottomWidth: 1 },
})

export function Divider({ colour = Colours.EXTRA_LIGHT_GREY, style }: DividerProps) {
  const borderBottomColor = useColour(colour)
  return <View style={[styles.rule, { borderBottomColor }, style]} />
}
