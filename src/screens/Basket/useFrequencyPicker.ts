import { useEffect } from 'react'
import { trackSubscribe } from '@/analytics/tracking/browse'
import { getCurrentSubscriptionValue, getSubscriptionOptions } from '@/basket/subscriptionOptions'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { translateTemplate } from '@/regional/translation'
import type { BasketListProps } from '@/smart-components/Basket/BasketList'

type ChooseFrequency = NonNullable<BasketListProps['onPressSubscriptionInput']>

/** Lets the shopper choose how often a product of the basket comes. What it returns settles when that is done. */
export function useFrequencyPicker(): ChooseFrequency {
  const { showPicker, setPickerStatus } = useOptionsPickerState()
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const notifyFailure = useNotifyFailure()
  useEffect(() => {
    setPickerStatus(updateBasketStatus)
    // An emptied basket takes this away in the middle of it: all later pickers would stay busy.
    return () => setPickerStatus(AsyncStatus.IDLE)
  }, [setPickerStatus, updateBasketStatus])

  const subscribe = async (skuId: string, quantity: number | null, value: string) => {
    const option = getSubscriptionOptions().find((one) => one.value === value)
    if (!option) return
    const { period, frequency } = option
    await updateBasket([{ skuId, quantity, period, frequency }]).then(
      () => void trackSubscribe(skuId, period, frequency),
      notifyFailure,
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
