/*
 * Shows whether a product is on the wish list and toggles it with a press. The list is state
 * shared through `useWishList`, so all hearts of a product agree. A press passes a guard, starts a
 * short pulse and waits for the change to be stored. Tracking follows only on success, and a
 * failure brings up a notice instead.
 */
import { useRef } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import { trackAddToWishlist, trackRemoveFromWishlist } from '@/analytics/tracking/shopping'
import { HeartIcon } from '@/components/icons/HeartIcon'
import {
  useInAppNotification,
  useNotifyFailure,
} from '@/components/InAppNotification/InAppNotificationContext'
import { RoundIconButton } from '@/components/RoundIconButton/RoundIconButton'
import type { Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { useWishList } from '@/wish-list/wishListState'

type AddToWishListButtonProps = {
  /**
   * The id finds the product in the list, the name goes into labels, the notice and tracking, and
   * the price is used for tracking alone.
   */
  product: Pick<Product, 'id' | 'name' | 'finalPrice'>
  /** The size of the heart. The circle is wider. */
  size?: number
  /**
   * Given to both the outer view and the round button. With the id `heart`, the test presses
   * `heart-touchable`.
   */
  addToWishListButtonTestId?: string
}

const sheet = createStyles({
  empty: { backgroundColor: Colours.BACKGROUND },
  filled: { backgroundColor: Colours.INTERACTIVE },
})

/**
 * The name is part of the template, so a translation can place it where its grammar needs it.
 */
const addLabel = (name: string) => translateTemplate`Add ${name} to wishlist`
const removeLabel = (name: string) => translateTemplate`Remove ${name} from wishlist`
const addedText = (name: string) => translateTemplate`${name} added to favourites`

/** Puts a product into the shopper's favourites, or takes it out of them. */
export function AddToWishListButton({
  product,
  size,
  addToWishListButtonTestId: id,
}: AddToWishListButtonProps) {
  const { wishList, addToWishList, removeFromWishList } = useWishList()
  const { notify } = useInAppNotification()
  const notifyFailure = useNotifyFailure()
  const styles = useStyles(sheet)
  const ground = useColour(Colours.BACKGROUND)
  // This is a ref because a second press may come before the next render, when a state value would
  // still be `false`.
  const isChanging = useRef(false)
  const scale = useSharedValue(1)
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))

  const { finalPrice } = product
  const skuId = product.id ?? ''
  const name = product.name ?? ''
  const isListed = wishList.includes(skuId)

  const change = async () => {
    // `isListed` keeps its value from the render in which the press was made. The lines below
    // therefore describe the change that was requested, even if the list has been updated by then.
    const isStored = await (isListed ? removeFromWishList(skuId) : addToWishList(skuId))
    if (!isStored) return notifyFailure()
    if (isListed) {
      trackRemoveFromWishlist(skuId, product.name, finalPrice)
    } else {
      // Only adding is announced in words; a removal shows in the heart alone.
      notify({ message: addedText(name) })
      trackAddToWishlist(skuId, product.name, finalPrice)
    }
  }
  const press = async () => {
    // Only one change runs at a time, because a change with nothing left to do looks like a failure.
    if (isChanging.current) return
    isChanging.current = true
    // The heart jumps to 1.2 times its size and springs back to 1. This starts before the change
    // is stored, so the press is visible at once.
    scale.set(1.2)
    scale.set(withSpring(1))
    await change()
    isChanging.current = false
  }

  return (
    <Animated.View testID={id} style={pulse}>
      <RoundIconButton
        Icon={HeartIcon}
        size={size}
        filled={isListed}
        color={isListed ? ground : undefined}
        activeOpacity={1}
        isSingle
        onPress={press}
        accessibilityLabel={isListed ? removeLabel(name) : addLabel(name)}
        accessibilityHint={
          isListed
            ? translateTemplate`Removes the product from your wishlist`
            : translateTemplate`Adds the product to your wishlist`
        }
        roundIconButtonTestId={id}
        style={isListed ? styles.filled : styles.empty}
      />
    </Animated.View>
  )
}
