import { trackUpdateBasketItem } from '@/analytics/tracking/basket'
import type { NativeBasketItem } from '@/basket/basketState'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'

export type UpdateBasketButtonProps = {
  skuId: string
  quantity: number
  productName?: string | null
  /** Of the line: a subscription stays one. */
  subscription?: Pick<NonNullable<NativeBasketItem['subscription']>, 'period' | 'frequency'> | null
  /** After a successful update only. */
  onComplete?(): void
}

export function UpdateBasketButton(props: UpdateBasketButtonProps) {
  const { skuId, quantity, subscription } = props
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const press = async () => {
    const { period, frequency } = subscription ?? {}
    await updateBasket([{ skuId, quantity, period, frequency }])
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
