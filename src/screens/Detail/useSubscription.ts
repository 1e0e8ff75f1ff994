import { useState } from 'react'
import { trackSubscribe, trackUnsubscribe } from '@/analytics/tracking/browse'
import { getDefaultSubscriptionValue, type SubscriptionOption } from '@/basket/subscriptionOptions'
import { useFrequencyChoice } from '@/basket/useFrequencyChoice'
import { PurchaseOptionValue } from '@/smart-components/PurchaseOptions/PurchaseOptionsList'

/**
 * Holds whether the product will be bought once or by subscription. Analytics uses the SKU that the page was opened
 * with.
 */
export function useSubscription(skuId: string) {
  const askFrequency = useFrequencyChoice()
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
  return {
    frequency: subscription?.label,
    /** The subscription terms for the basket; undefined for a one-off purchase. */
    terms: subscription && { period: subscription.period, frequency: subscription.frequency },
    choose,
    chooseFrequency: () => askFrequency(subscription?.value ?? '', subscribe),
  }
}
