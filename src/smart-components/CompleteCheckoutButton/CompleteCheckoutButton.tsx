import { StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { PadlockIcon } from './PadlockIcon'
import { usePayNow, type PayNowProps } from './usePayNow'

type CompleteCheckoutButtonProps = PayNowProps & {
  disabled?: boolean
  /** Something else that the payment depends on is under way. */
  loading?: boolean
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row' },
  icon: { marginHorizontal: Spacing.S },
})

/** Pays the order. */
export function CompleteCheckoutButton({
  disabled = false,
  loading = false,
  ...rest
}: CompleteCheckoutButtonProps) {
  const { pay, isBusy, isPayable } = usePayNow(rest)
  const label = translateTemplate`Pay now`
  return (
    <Button
      type="primary"
      touchableTestId="checkout-screen-pay-button"
      accessibilityLabel={label}
      disabled={disabled || !isPayable}
      showLoader={isBusy || loading}
      onPress={() => void pay()}
      style={styles.button}
    >
      <PadlockIcon size={15} color={Colours.LIGHT} filled style={styles.icon} />
      <Text display="light" fontStyle={FontStyle.BUTTON} textTestId="checkout-screen-pay-button-text">
        {label}
      </Text>
    </Button>
  )
}
