import { StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { PadlockIcon } from './PadlockIcon'

type CompleteCheckoutButtonProps = { disabled: boolean; loading: boolean; onPress: () => void }

const styles = StyleSheet.create({
  button: { flexDirection: 'row' },
  icon: { marginHorizontal: Spacing.S },
})

/** The "Pay now" button. */
export function CompleteCheckoutButton({ disabled, loading, onPress }: CompleteCheckoutButtonProps) {
  const label = translateTemplate`Pay now`
  return (
    <Button
      type="primary"
      touchableTestId="checkout-screen-pay-button"
      accessibilityLabel={label}
      disabled={disabled}
      showLoader={loading}
      onPress={onPress}
      style={styles.button}
    >
      <PadlockIcon size={15} color={Colours.LIGHT} filled style={styles.icon} />
      <Text display="light" fontStyle={FontStyle.BUTTON} textTestId="checkout-screen-pay-button-text">
        {label}
      </Text>
    </Button>
  )
}
