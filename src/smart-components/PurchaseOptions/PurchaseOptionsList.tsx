import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getDefaultSubscriptionValue } from '@/basket/subscriptionOptions'
import { BulletList } from '@/components/BulletList/BulletList'
import { RadioButton } from '@/components/Radio/RadioButton'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { SubscriptionFrequencyInput } from '../Subscription/SubscriptionFrequencyInput/SubscriptionFrequencyInput'

export const PurchaseOptionValue = { ONE_TIME: 'ONETIME', SUBSCRIBE: 'SUBSCRIBE' } as const
export type PurchaseOptionValue = (typeof PurchaseOptionValue)[keyof typeof PurchaseOptionValue]

export type PurchaseOptionsListProps = {
  /** Label of the chosen frequency; none for a single delivery. */
  selectedSubscriptionValue?: string
  /**
   * A press is shown immediately. If this returns a promise, such as for a basket change, the pressed option is shown
   * until the promise settles. Then the list shows the parent's value again.
   */
  onPressOption(value: PurchaseOptionValue): Promise<unknown> | void
  /** Opens the frequency picker. The promise lets the list reset if the picker is closed without a choice. */
  onPressSubscriptionInput?: () => Promise<unknown> | void
  /** The benefits of a subscription. */
  benefits?: readonly (string | null)[] | null
}

const { ONE_TIME, SUBSCRIBE } = PurchaseOptionValue

const styles = StyleSheet.create({
  options: { gap: Spacing.M },
  benefits: { marginTop: Spacing.XS },
})

function Benefits({ benefits }: Pick<PurchaseOptionsListProps, 'benefits'>) {
  if (!benefits) return null
  return (
    <>
      {benefits.length > 0 && (
        <Text textTestId="purchase-option-subtitle" fontStyle={FontStyle.SMALL}>
          {translateTemplate`Get these benefits from your second order onwards:`}
        </Text>
      )}
      <View testID="purchase-options-benefits" style={styles.benefits}>
        <BulletList
          listItems={benefits.map((benefit, index) => (
            <Text key={index} textTestId={`purchase-option-benefit-${index}`} fontStyle={FontStyle.SMALL}>
              {benefit}
            </Text>
          ))}
        />
      </View>
    </>
  )
}

/** Offers the choice between a single delivery and a subscription. */
export function PurchaseOptionsList(props: PurchaseOptionsListProps) {
  const { selectedSubscriptionValue: frequency, benefits } = props
  const [pressed, setPressed] = useState<{ value: PurchaseOptionValue }>()
  const [before, setBefore] = useState(frequency)
  if (before !== frequency) {
    setBefore(frequency)
    setPressed(undefined)
  }
  const selected = pressed?.value ?? (frequency ? SUBSCRIBE : ONE_TIME)

  const press = (value: PurchaseOptionValue, begin?: () => Promise<unknown> | void) => {
    const press = { value }
    setPressed(press)
    const follow = () => setPressed((latest) => (latest === press ? undefined : latest))
    begin?.()?.then(follow, follow)
  }
  const option = (value: PurchaseOptionValue) => ({
    value,
    active: selected === value,
    onPress: () => press(value, () => props.onPressOption(value)),
    accessible: true,
    radioButtonTestId: `purchase-option-item-${value}`,
  })

  const once = translateTemplate`Deliver one time only`
  const regularly = translateTemplate`Subscribe & Save`
  const lead = translateTemplate`Get these benefits from your second order onwards:`
  return (
    <View accessibilityRole="radiogroup" style={styles.options}>
      <RadioButton {...option(ONE_TIME)} title={once} accessibilityLabel={once} />
      <RadioButton
        {...option(SUBSCRIBE)}
        title={regularly}
        accessibilityLabel={regularly}
        accessibilityHint={lead + (benefits?.join(',') ?? '')}
        renderSelectableChild={() => (
          <SubscriptionFrequencyInput
            value={frequency || getDefaultSubscriptionValue().label}
            onPressInput={() => press(SUBSCRIBE, props.onPressSubscriptionInput)}
          />
        )}
      >
        <Benefits benefits={benefits} />
      </RadioButton>
    </View>
  )
}
