import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FauxFormInput } from '@/components/FauxFormInput/FauxFormInput'
import { DoubleChevronDownIcon } from '@/components/icons/DoubleChevronDownIcon'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { useIsCramped } from '@/theme/useIsCramped'

type SubscriptionFrequencyInputProps = {
  /** The chosen frequency. */
  value?: string
  /** Opens the frequency picker. */
  onPressInput?: () => void
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  label: { flex: 7 },
  field: { flex: 10 },
  stacked: { gap: Spacing.XS },
})

/** How often a subscription delivers. */
export function SubscriptionFrequencyInput({ value, onPressInput, style }: SubscriptionFrequencyInputProps) {
  const colour = useColour(Colours.INTERACTIVE)
  // Beside the label, the field would cut off the Dutch "Maandelijks".
  const isStacked = useIsCramped()
  return (
    <View testID="subscription-frequency-input" style={[isStacked ? styles.stacked : styles.row, style]}>
      <View style={!isStacked && styles.label}>
        <Text textTestId="subscription-frequency-input-delivery-text">{translateTemplate`Deliver every:`}</Text>
      </View>
      <View style={!isStacked && styles.field}>
        <FauxFormInput
          value={value}
          onPress={onPressInput}
          fauxFormTestId="subscription-frequency-input-input"
          Icon={<DoubleChevronDownIcon svgTestID="faux-form-input-icon" size={20} color={colour} />}
        />
      </View>
    </View>
  )
}
