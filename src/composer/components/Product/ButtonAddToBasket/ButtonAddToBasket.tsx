import { StyleSheet, View } from 'react-native'
import { useBasket } from '@/composer/useBasket'
import { Button, type ButtonProps } from '@/composer/widgets/Button/Button'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { useWindowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { Icon } from '../../Icon/Icon'

type ButtonAddToBasketProps = Pick<
  ButtonProps,
  'disabled' | 'size' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  skuId: string
  /** The quantity that each press adds. */
  qty?: number
  /** Called before the request is sent. */
  onPress?: (skuId: string, qty: number) => void
  text?: string
  successText?: string
  errorText?: string
}

const white = { light: Colours.WHITE, dark: Colours.WHITE }

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  text: { color: Colours.WHITE },
})

/** Shows for a moment whether the product was added, then returns to its normal text. */
export function ButtonAddToBasket(props: ButtonAddToBasketProps) {
  const { skuId, qty = 1, onPress, text, successText, errorText, ...button } = props
  const { loading, success, error, increment } = useBasket(skuId)
  // With enlarged text the small button drops its icon, or the label would break in the middle of a word.
  const { fontScale } = useWindowSize()
  const hasIcon = fontScale <= 1 || button.size !== 'small'
  const outcome = error
    ? (errorText ?? translateTemplate`Failed`)
    : success
      ? (successText ?? translateTemplate`Added`)
      : undefined
  return (
    <Button
      {...button}
      testID="add-to-basket-button"
      type={error ? 'error' : 'primary'}
      showLoader={loading}
      analytics={{ eventName: 'add_to_cart' }}
      text={outcome}
      // The answer may come between two quick taps, and the second would buy another one.
      isSingle
      onPress={() => {
        onPress?.(skuId, qty)
        increment({ skuId, qty })
      }}
    >
      <View style={styles.label}>
        {hasIcon && <Icon type="BasketEmpty" size={16} color={white} />}
        <TextWidget
          properties={{ text: text ?? translateTemplate`Add`, size: 'button' }}
          style={styles.text}
        />
      </View>
    </Button>
  )
}
