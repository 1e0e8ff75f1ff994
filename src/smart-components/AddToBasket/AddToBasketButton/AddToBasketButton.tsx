import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { trackNotifyMe } from '@/analytics/tracking/notifyMe'
import { trackAddToBasket } from '@/analytics/tracking/shopping'
import type { NativeBasketItemInput } from '@/backend/generated'
import {
  buildAddToBasketMessage,
  handleBasketMaxQty,
  outcomeOf,
  wasAdded,
  type AddedBasket,
} from '@/basket/addingRules'
import { getBasketQuantities, useAddToBasket } from '@/basket/useAddToBasket'
import type { ButtonProps } from '@/components/Button/Button'
import { EnvelopeIcon } from '@/components/icons/EnvelopeIcon'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { canNotify, isAvailable, type Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import type { Maybe } from '@/utils/present'

export type AddToBasketButtonProps = {
  product: Maybe<Product>
  quantity?: number
  /** The result of `useAddToBasket`, if it must outlast the button. */
  adding?: ReturnType<typeof useAddToBasket>
  /** Without it the product is bought once. */
  subscription?: Pick<NativeBasketItemInput, 'period' | 'frequency'>
  /** Offers a notification for when the product is back in stock. */
  isNotifyEnabled?: boolean
  /** Replaces the default label, which depends on the stock. */
  text?: string
  icon?: ReactNode
  iconOnly?: boolean
  /** Uses a short label, and shows nothing until the stock is known. */
  isCompact?: boolean
  /** Ignores presses, for example while another variant of the product is loading. */
  disabled?: boolean
  type?: ButtonProps['type']
  style?: StyleProp<ViewStyle>
  listId?: string
  listName?: string
  listIndex?: number
  /** Called when the request has ended, with whether any of the product was added. */
  onComplete?: (wasAdded: boolean) => void
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } })

/** Where there is no label, the button would be an empty square. */
const notifyIcon = <EnvelopeIcon color={Colours.WHITE} size={24} />

/** Adds a product to the basket, or says why it cannot be added. */
export function AddToBasketButton(props: AddToBasketButtonProps) {
  const { product, quantity = 1, subscription, isCompact, iconOnly, type = 'primary' } = props
  const { listId = 'pdp', listName = 'PDP', onComplete } = props
  const own = useAddToBasket()
  const { addToBasket, addToBasketStatus } = props.adding ?? own
  const { notify } = useInAppNotification()
  const skuId = product?.id ?? ''
  const name = product?.name ?? ''
  const canBeAdded = isAvailable(product?.availability)
  const isNotifying = props.isNotifyEnabled && canNotify(product?.availability)
  const isHidden = isCompact && !product?.availability

  const stockLabel = canBeAdded
    ? isCompact
      ? translateTemplate`Add`
      : translateTemplate`Add to basket`
    : isNotifying
      ? translateTemplate`Out of stock - Notify me`
      : translateTemplate`Out of stock`
  // A subscription gets the label "Add" only if the product can be added.
  const label = subscription && canBeAdded ? translateTemplate`Add` : props.text || stockLabel

  const track = (answer: AddedBasket | undefined) => {
    const position = answer?.items?.findIndex((item) => item?.id === skuId) ?? 0
    trackAddToBasket({
      items: [
        {
          item_id: skuId,
          item_name: product?.name,
          item_brand: product?.brand?.name,
          item_variant: product?.variants?.[0]?.values?.[0]?.id ?? skuId,
          price: product?.finalPrice,
          quantity,
          item_list_id: listId,
          item_list_name: listName,
        },
      ],
      itemCoupon: answer?.oclCard?.coupons?.[0]?.couponNumber,
      listIndex: props.listIndex ?? Math.max(position, 0),
    })
  }

  const press = async () => {
    if (isNotifying) {
      navigate(MainStackScreens.OUTOFSTOCK, { skuId, productName: name })
      trackNotifyMe(skuId, product?.name)
      return
    }
    const limit = handleBasketMaxQty({ skuId, qty: quantity, basketItems: getBasketQuantities() })
    if (limit.maxQtyExceeded) return notify({ message: limit.message })

    const answer = await addToBasket([{ skuId, quantity, ...subscription }])
    const isAdded = wasAdded(answer, skuId)
    const outcome = outcomeOf(answer, skuId)
    if (outcome)
      notify({ message: buildAddToBasketMessage(outcome, name), variant: isAdded ? 'info' : 'error' })
    if (isAdded) track(answer)
    onComplete?.(isAdded)
  }

  return (
    <RequestButton
      requestButtonTestId="add-to-basket-button"
      type={type}
      buttonText={iconOnly ? '' : label}
      icon={canBeAdded ? props.icon : isNotifying && iconOnly ? notifyIcon : undefined}
      iconOnly={iconOnly}
      disabled={props.disabled || (!canBeAdded && !isNotifying)}
      successText={translateTemplate`Added`}
      status={addToBasketStatus}
      // The label includes the product's name, so that the buttons in a list can be told apart.
      accessibilityLabel={[label, name].filter(Boolean).join(', ')}
      onPress={press}
      style={[props.style, isHidden && styles.hidden]}
    />
  )
}
