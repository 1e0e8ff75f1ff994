/*
 * Renders a basket that has lines as a column of sections. The experiments and the basket's data
 * go into basketSections, which returns section names in order, and a record supplies the element
 * for each name. Tapping a line opens its product page, while the edit and quantity taps hand its
 * id to the parent. Products added from the donation card or a carousel go through one callback,
 * which gives the id to the parent and asks for a scroll to that line.
 */
import { useDecision } from '@optimizely/react-sdk'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import {
  trackTapEditBasketItem,
  trackTapQuantityBasketItem,
  trackTapSelectBasketItem,
} from '@/analytics/tracking/basket'
import type { NativeBasket, NativeBasketItem } from '@/basket/basketState'
import { Total } from '@/components/Basket/Total'
import { Divider } from '@/components/Divider/Divider'
import { Text } from '@/components/Text/Text'
import { push } from '@/navigation/service/navigationService'
import type { ProductData } from '@/navigation/service/routeParams'
import { BasketStackScreens, BrowseStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { BasketList } from '@/smart-components/Basket/BasketList'
import { BasketOrderSummary } from '@/smart-components/Basket/BasketOrderSummary'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { basketSections, type BasketSection } from '../basketSections'
import { useEnableBasketUpsellCarouselCompact } from '../useEnableBasketUpsellCarouselCompact'
import { useFrequencyPicker } from '../useFrequencyPicker'
import { useMoveTotalsToBottomDecision } from '../useMoveTotalsToBottomDecision'
import { CharityDonation } from './CharityDonation'
import { Recommendations } from './Recommendations'

type FilledBasketProps = {
  basket: NativeBasket
  /**
   * Holds at least one line, since the parent shows the empty basket otherwise.
   */
  lines: NativeBasketItem[]
  /** The checkout button, where it has no fixed place below the basket. */
  checkout?: ReactNode
  scrollToLine(skuId: string): void
  /** The product that was added last from this screen. */
  addedId: string | undefined
  onAdded(skuId: string): void
  /**
   * The parent looks this id up among its lines and passes the match to the drawer. Null means
   * that no line is being edited.
   */
  onEdit(skuId: string | null): void
}

const styles = StyleSheet.create({
  sections: { gap: Spacing.M, paddingVertical: Spacing.M },
  divider: { marginVertical: 0 },
  donation: { marginHorizontal: SPACING_OUTSIDE },
})

/** Converts a line into the product data that the product page shows until it has loaded more. */
const productOf = (line: NativeBasketItem): ProductData => ({
  id: line.id,
  name: line.name,
  images: [line.images],
  product: line.product,
  pricePerUom: line.pricePerUom,
  listPrice: line.unitWasPrice,
  finalPrice: line.unitNowPrice,
  isSubscribable: line.isSubscribable,
})

const open = (line: NativeBasketItem, listIndex: number) => {
  const analytics = { listId: 'Basket', listName: 'basket', listIndex }
  const params = { productData: productOf(line), analytics }
  push(BasketStackScreens.BROWSE, { screen: BrowseStackScreens.DETAIL, params })
  // Not awaited, so tracking can't hold up the navigation.
  void trackTapSelectBasketItem(line.id, line.name, line.total)
}

/** A basket with lines. Experiments decide the order of its sections. */
export function FilledBasket({ basket, lines, onAdded, onEdit, ...props }: FilledBasketProps) {
  const { checkout, addedId, scrollToLine } = props
  const chooseFrequency = useFrequencyPicker()
  const { charityDonation: donation, oclCard, shipping } = basket
  // The hook comes first so that it runs on each render. With the operands swapped, a basket
  // without a donation would skip it and upset React's order of hooks.
  const hasDonation = useFeatureEnabled(DecisionKeys.CHARITY_DONATION) && Boolean(donation)
  // Where the button has its fixed place, the parent passes false as checkout, so the section is
  // left out and the button isn't shown twice.
  const sections = basketSections({
    totals: useMoveTotalsToBottomDecision(),
    upsell: useEnableBasketUpsellCarouselCompact(),
    // Unlike most flags, this one counts as on in any enabled variation.
    hasRecommendations: useDecision(DecisionKeys.BASKET_RECOMMENDATIONS_ENABLED)[0].enabled,
    hasDonation,
    hasCheckout: Boolean(checkout),
  })
  // The id is checked first, because a line without an id would otherwise match a missing
  // donation: undefined === undefined is true.
  const isDonated = lines.some(({ id }) => id && id === donation?.skuId)
  // Lines without an id are left out, so the ids "12", undefined and "34" give "12,34". A string
  // also compares by value, so unchanged lines give an equal prop on each render, which a new
  // array would not.
  const skuIds = lines.flatMap(({ id }) => id ?? []).join()
  // The donation card calls this before its request, when the line doesn't exist yet. So the id is
  // also kept by the parent, and comes back as addedId for the list to follow.
  const follow = (skuId: string) => {
    onAdded(skuId)
    scrollToLine(skuId)
  }

  // The record type demands a block for each section name, so a new name without one fails type
  // checking. Elements whose name isn't in sections are created but never mounted. For the
  // delivery total, a shipping price wins even when it is 0; without one, a qualified basket gets
  // 0 and any other gets undefined.
  const blocks: Record<BasketSection, ReactNode> = {
    summary: (
      <BasketOrderSummary
        rewardPoints={basket.rewardPoints ?? 0}
        promotions={basket.promotions}
        coupons={oclCard?.coupons}
        oclCardNumber={oclCard?.cardNumber ?? ''}
        oclCardStatus={oclCard?.cardStatus}
        couponsValueExceedsBasketTotal={oclCard?.couponsValueExceedsBasketTotal}
      />
    ),
    totals: (
      <Total
        amount={basket.total}
        items={basket.totalItems ?? 0}
        subtotal={basket.subtotal}
        discount={basket.discount}
        couponTotal={basket.couponTotal}
        totalDeposit={basket.totalDeposit}
        deliveryTotal={shipping?.price ?? (basket.deliveryQualification?.qualified ? 0 : undefined)}
      />
    ),
    lines: (
      <BasketList
        items={lines}
        followedId={addedId}
        onSelectItem={open}
        onPressEdit={(line) => {
          void trackTapEditBasketItem(line.id, line.name, line.quantity)
          onEdit(line.id)
        }}
        onPressQuantity={(line) => {
          // Leads to the same editor as the edit tap; only the tracked event differs.
          void trackTapQuantityBasketItem(line.id, line.name, line.quantity)
          onEdit(line.id)
        }}
        onPressSubscriptionInput={chooseFrequency}
      />
    ),
    donation: (
      <View testID="basket-charity-donation-container" style={styles.donation}>
        {!isDonated ? (
          <CharityDonation onPress={follow} />
        ) : (
          <Text fontStyle={FontStyle.LARGE} textTestId="basket-charity-donation-added-label">
            {translateTemplate`Thanks! We've added your donation to your basket 🎉`}
          </Text>
        )}
      </View>
    ),
    divider: <Divider style={styles.divider} />,
    upsell: <Recommendations isCompact skuIds={skuIds} onAdded={follow} />,
    checkout,
    recommendations: <Recommendations skuIds={skuIds} onAdded={follow} />,
  }

  // The name is the key, so a section keeps its state when a changed decision moves it.
  return (
    <View style={styles.sections}>
      {sections.map((section) => (
        <View key={section}>{blocks[section]}</View>
      ))}
    </View>
  )
}
