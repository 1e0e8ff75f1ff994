import { trackUpdateBasketItem } from '@/analytics/tracking/basket'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'

export type UpdateBasketButtonProps = {
  skuId: string
  quantity: number
  productName?: string | null
  /** Called only after a successful update. */
  onComplete?(): void
}

export function UpdateBasketButton(props: UpdateBasketButtonProps) {
  const { skuId, quantity } = props
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const press = async () => {
    await updateBasket([{ skuId, quantity }])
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
