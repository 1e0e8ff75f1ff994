import { trackUpdateBasketItem } from '@/analytics/tracking/basket'
import type { NativeBasketItem } from '@/basket/basketState'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'

export type UpdateBasketButtonProps = {
  skuId: string
  quantity: number
  productName?: string | null
  /** The line's purchase option, which the update leaves as it is. */
  subscription?: Omit<NonNullable<NativeBasketItem['subscription']>, 'id'> | null
  /** Called only after a successful update. */
  onComplete?(): void
}

export function UpdateBasketButton(props: UpdateBasketButtonProps) {
  const { skuId, quantity, subscription } = props
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const press = async () => {
    // A single purchase may still carry terms, and sending them would make it a subscription.
    const terms = subscription?.isSubscription && {
      period: subscription.period,
      frequency: subscription.frequency,
    }
    await updateBasket([{ skuId, quantity, ...terms }])
    void trackUpdateBasketItem(skuId, props.productName, quantity)
    props.onComplete?.()
  }
  return (
    <RequestButton
      type="primary"
      buttonText={translateTemplate`Update`}
      status={updateBasketStatus}
      onPress={press}
      requestButtonTestId="update-basket-button"
    />
  )
}
