import { useEffect } from 'react'
import { trackSubscribe } from '@/analytics/tracking/browse'
import { getCurrentSubscriptionValue, getSubscriptionOptions } from '@/basket/subscriptionOptions'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { translateTemplate } from '@/regional/translation'
import type { BasketListProps } from '@/smart-components/Basket/BasketList'

type ChooseFrequency = NonNullable<BasketListProps['onPressSubscriptionInput']>

/** Lets the shopper choose how often a product of the basket comes. What it returns settles when that is done. */
export function useFrequencyPicker(): ChooseFrequency {
  const { showPicker, setPickerStatus } = useOptionsPickerState()
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const { notify } = useInAppNotification()
  useEffect(() => setPickerStatus(updateBasketStatus), [setPickerStatus, updateBasketStatus])

  const subscribe = async (skuId: string, quantity: number | null, value: string) => {
    const option = getSubscriptionOptions().find((one) => one.value === value)
    if (!option) return
    const { period, frequency } = option
    await updateBasket([{ skuId, quantity, period, frequency }]).then(
      () => void trackSubscribe(skuId, period, frequency),
      () => notify({ message: translateTemplate`Something went wrong`, variant: 'error' }),
    )
  }

  return (skuId, quantity, subscription) =>
    new Promise<void>((settle) =>
      showPicker({
        title: translateTemplate`Select frequency`,
        submitText: translateTemplate`Update subscription`,
        options: getSubscriptionOptions(),
        initialValue: getCurrentSubscriptionValue(subscription).value,
        onDismiss: settle,
        onSubmit: (value) => subscribe(skuId ?? '', quantity, value).finally(settle),
      }),
    )
}
