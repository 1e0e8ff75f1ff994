import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FauxFormInput } from '@/components/FauxFormInput/FauxFormInput'
import { DoubleChevronDownIcon } from '@/components/icons/DoubleChevronDownIcon'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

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
})

/** How often a subscription delivers. */
export function SubscriptionFrequencyInput({ value, onPressInput, style }: SubscriptionFrequencyInputProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View testID="subscription-frequency-input" style={[styles.row, style]}>
      <View style={styles.label}>
        <Text textTestId="subscription-frequency-input-delivery-text">{translateTemplate`Deliver every:`}</Text>
      </View>
      <View style={styles.field}>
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
