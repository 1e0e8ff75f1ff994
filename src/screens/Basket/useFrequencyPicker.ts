import { useEffect } from 'react'
import { trackSubscribe } from '@/analytics/tracking/browse'
import { getCurrentSubscriptionValue } from '@/basket/subscriptionOptions'
import { useFrequencyChoice } from '@/basket/useFrequencyChoice'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import type { BasketListProps } from '@/smart-components/Basket/BasketList'

type ChooseFrequency = NonNullable<BasketListProps['onPressSubscriptionInput']>

/** Lets the shopper choose how often a basket product is delivered. The returned function settles when that is done. */
export function useFrequencyPicker(): ChooseFrequency {
  const { setPickerStatus } = useOptionsPickerState()
  const askFrequency = useFrequencyChoice()
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const notifyFailure = useNotifyFailure()
  useEffect(() => {
    setPickerStatus(updateBasketStatus)
    // Emptying the basket unmounts this hook in the middle of an update, which would leave all later pickers busy.
    return () => setPickerStatus(AsyncStatus.IDLE)
  }, [setPickerStatus, updateBasketStatus])

  return (skuId, subscription) =>
    askFrequency(getCurrentSubscriptionValue(subscription).value, ({ period, frequency }) =>
      updateBasket([{ skuId: skuId ?? '', period, frequency }]).then(
        () => void trackSubscribe(skuId ?? '', period, frequency),
        notifyFailure,
      ),
    )
}
