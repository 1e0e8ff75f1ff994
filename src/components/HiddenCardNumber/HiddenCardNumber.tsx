/*
 * Draws a fixed run of dots followed by the digits it is given. The dots do not depend on the
 * card's real length. The row is one accessible element, so a screen reader joins the label of the
 * dots with the digits, as in "Card ending in 4417".
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'

/**
 * `display` affects the digits alone, as the dots have their own grey.
 */
type HiddenCardNumberProps = { lastDigits: string; display?: TextProps['display'] }

/**
 * The digits do not shrink, so a narrow row cannot squeeze them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  hidden: { marginRight: Spacing.S, color: Colours.LIGHT_GREY },
  last: { flexShrink: 0 },
})

/** A payment card's number, of which only the last digits are known. */
export const HiddenCardNumber = ({ lastDigits, display }: HiddenCardNumberProps) => (
  <View accessible style={styles.row}>
    <Text
      textTestId="hidden-card-number-hidden-digits"
      fontStyle={FontStyle.EXTRA_SMALL}
      numberOfLines={1}
      accessibilityLabel={translateTemplate`Card ending in`}
      style={styles.hidden}
    >
      ●●●● ●●●● ●●●●
    </Text>
    <Text
      textTestId="hidden-card-number-last-digits"
      fontStyle={FontStyle.MEDIUM}
      display={display}
      style={styles.last}
    >
      {lastDigits}
    </Text>
  </View>
)
