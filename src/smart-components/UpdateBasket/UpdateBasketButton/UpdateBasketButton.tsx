import { trackUpdateBasketItem } from '@/analytics/tracking/basket'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'

export type UpdateBasketButtonProps = {
  skuId: string
  quantity: number
  productName?: string | null
  /** Called when the update is sent. One of the others follows. */
  onSend?(): void
  /** Called only after a successful update. */
  onComplete?(): void
  onFail?(): void
}

export function UpdateBasketButton(props: UpdateBasketButtonProps) {
  const { skuId, quantity } = props
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const press = async () => {
    props.onSend?.()
    await updateBasket([{ skuId, quantity }]).catch((failure: unknown) => {
      props.onFail?.()
      throw failure
    })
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
