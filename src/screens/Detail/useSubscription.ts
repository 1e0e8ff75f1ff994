import { useState } from 'react'
import { trackSubscribe, trackUnsubscribe } from '@/analytics/tracking/browse'
import {
  getDefaultSubscriptionValue,
  getSubscriptionOptions,
  type SubscriptionOption,
} from '@/basket/subscriptionOptions'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { translateTemplate } from '@/regional/translation'
import { PurchaseOptionValue } from '@/smart-components/PurchaseOptions/PurchaseOptionsList'

/** How the product will be bought: once, or every so often. Reports name the SKU that the page was opened with. */
export function useSubscription(skuId: string) {
  const { showPicker } = useOptionsPickerState()
  const [subscription, setSubscription] = useState<SubscriptionOption>()

  const subscribe = (option: SubscriptionOption) => {
    setSubscription(option)
    trackSubscribe(skuId, option.period, option.frequency)
  }
  const choose = (option: PurchaseOptionValue) => {
    if (option === PurchaseOptionValue.SUBSCRIBE) return subscribe(getDefaultSubscriptionValue())
    setSubscription(undefined)
    trackUnsubscribe(skuId)
  }
  const chooseFrequency = () =>
    new Promise<void>((settle) =>
      showPicker({
        title: translateTemplate`Select frequency`,
        submitText: translateTemplate`Update subscription`,
        initialValue: subscription?.value ?? '',
        options: getSubscriptionOptions(),
        onDismiss: settle,
        onSubmit: (value) => {
          const option = getSubscriptionOptions().find((one) => one.value === value)
          if (option) subscribe(option)
          settle()
        },
      }),
    )
  return {
    frequency: subscription?.label,
    /** For the basket; none for a single delivery. */
    terms: subscription && { period: subscription.period, frequency: subscription.frequency },
    choose,
    chooseFrequency,
  }
}
