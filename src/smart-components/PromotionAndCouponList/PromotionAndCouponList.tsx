/*
 * Shows up to three sections, for automatic discounts, vouchers and coupons, and leaves out those
 * that are empty. Rows that can be removed get their props from one helper, which ties them to a
 * shared removal status. While that status isn't idle, the affected row shows a spinner and the
 * other crosses are disabled. The removal itself belongs to the parent, which receives the code
 * and the card number and has to supply the changed lists.
 */
import { useState, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { BasketPromotion, NativeBasket } from '@/basket/basketState'
import { isBonusOCLCoupon } from '@/basket/couponClasses'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { ToolTipIcon } from '@/components/icons/ToolTipIcon'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { Text } from '@/components/Text/Text'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * The card, its coupons and the single entries may each be null in the basket, so the null is
 * taken off at every level.
 */
type Coupons = NonNullable<NonNullable<NativeBasket['oclCard']>['coupons']>
export type BasketCoupon = Pick<NonNullable<Coupons[number]>, 'id' | 'couponNumber' | 'couponValue'>

export type PromotionAndCouponListProps = {
  promotions: readonly BasketPromotion[]
  coupons: readonly BasketCoupon[]
  /** Takes the code that was entered, and the card. One removal runs at a time. */
  onRemovePromotionOrCoupon(code: string, oclCardNumber: string): Promise<unknown>
  oclCardNumber: string
}

type AreaProps = {
  title: string
  /** Called to explain this section to the shopper. */
  onPress?(): void
  children: ReactNode
}

/**
 * A row without onPress is read-only and has no cross. That applies to automatic discounts, to
 * bonus coupons and to coupons without a number.
 */
type ItemProps = {
  label: string
  /** Removes the discount from the basket. */
  onPress?(): void
  /**
   * Puts a spinner in place of the cross, so the same removal can't be pressed again.
   */
  isRemoving?: boolean
  /**
   * Set on every removable row during a removal, not only on the one that was pressed.
   */
  disabled?: boolean
}

/**
 * The row has a theme colour, so it goes through useStyles to follow dark mode. The styles below
 * hold only layout and can be static.
 */
const sheet = createStyles({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    minHeight: 44,
    marginTop: Spacing.S,
    padding: Spacing.S,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_ALTERNATIVE,
  },
})

const styles = StyleSheet.create({
  list: { gap: Spacing.M },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/**
 * Enlarges the touch area on each side: the cross of 24 points becomes 24 + 12 + 12 = 48 points
 * wide and high.
 */
const SLOP = { top: 12, right: 12, bottom: 12, left: 12 }

const couponText = (value: string, number: string) => translateTemplate`${value} coupon: ${number}`
const removeLabel = (label: string) => translateTemplate`Remove promotion ${label}`
const removeHint = (label: string) => translateTemplate`Tap to remove promotion ${label}`

/**
 * The info icon appears only if the section has an explanation to open, which here is the case for
 * active discounts alone.
 */
function PromotionAndCouponListArea({ title, onPress, children }: AreaProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View>
      <View style={styles.title}>
        <Text fontStyle={FontStyle.MEDIUM} textTestId="promotion-list-area-title">
          {title}
        </Text>
        {onPress && (
          <FauxLink
            icon={<ToolTipIcon color={colour} />}
            onPress={onPress}
            accessibilityLabel={translateTemplate`Discounts explained`}
            hitSlop={SLOP}
            fauxLinkTestId="promotion-list-area-tooltip"
          />
        )}
      </View>
      {children}
    </View>
  )
}

/**
 * The spinner takes precedence over the cross. The label is also part of the cross's accessibility
 * texts, so that a screen reader can tell the remove buttons apart.
 */
function PromotionAndCouponListItem({ label, onPress, isRemoving, disabled }: ItemProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View testID="promotion-list-item" style={useStyles(sheet).item}>
      <Text textTestId="promotion-list-item-label">{label}</Text>
      {isRemoving ? (
        <ActivityIndicator color={colour} />
      ) : (
        onPress && (
          <FauxLink
            icon={<CrossIcon size={24} color={colour} />}
            onPress={onPress}
            disabled={disabled}
            accessibilityRole="button"
            accessibilityLabel={removeLabel(label)}
            accessibilityHint={removeHint(label)}
            hitSlop={SLOP}
            fauxLinkTestId="promotion-list-item-remove-link"
          />
        )
      )}
    </View>
  )
}

const explainDiscounts = () =>
  push(MainStackScreens.RESOURCE, { resourceType: ResourceType.DISCOUNTS_TERMS_CONDITIONS })

/** Lists the basket's promotions and coupons. Those that the shopper entered can be removed. */
export function PromotionAndCouponList(props: PromotionAndCouponListProps) {
  const { promotions, coupons, oclCardNumber } = props
  // The code isn't cleared after a removal. That does no harm, because it counts only while the
  // status is busy, and the next press replaces it.
  const [removing, setRemoving] = useState<string>()
  // The status belongs to the whole list and doesn't know which row started the removal; the code
  // in the state above adds that.
  const [remove, { status }] = useAsyncStatus((code: string) =>
    props.onRemovePromotionOrCoupon(code, oclCardNumber),
  )
  // This stays true for a while after the response, as the row only disappears once the basket is refetched.
  const isBusy = status !== AsyncStatus.IDLE
  // Builds the removal props of one row. If code A is being removed, row A has isRemoving and
  // disabled both true, while row B is only disabled. Rows are matched by code, so two rows with
  // the same code would both show the spinner.
  const removal = (code: string) => ({
    isRemoving: isBusy && removing === code,
    disabled: isBusy,
    // The code is stored in the same press that starts the removal, so the spinner appears in the
    // right row. The catch keeps a rejection from going unhandled; this component shows no message
    // for it, so telling the shopper is up to the parent.
    onPress: () => {
      setRemoving(code)
      remove(code).catch(() => undefined)
    },
  })
  // An empty alias counts as none, so such a promotion is listed as an automatic discount without
  // a cross.
  const discounts = promotions.filter(({ alias }) => !alias)
  // The exact complement of the filter above: each promotion lands in one of the two sections. The
  // alias is also the code that is sent for removal, not the id or the visible name.
  const vouchers = promotions.filter(({ alias }) => alias)
  return (
    <View style={styles.list}>
      {discounts.length > 0 && (
        <PromotionAndCouponListArea title={translateTemplate`Active discounts`} onPress={explainDiscounts}>
          {discounts.map(({ id, promotion }, index) => (
            <PromotionAndCouponListItem key={id ?? index} label={promotion ?? ''} />
          ))}
        </PromotionAndCouponListArea>
      )}
      {vouchers.length > 0 && (
        <PromotionAndCouponListArea title={translateTemplate`Your vouchers`}>
          {vouchers.map(({ id, promotion, alias }, index) => (
            <PromotionAndCouponListItem key={id ?? index} label={promotion ?? ''} {...removal(alias ?? '')} />
          ))}
        </PromotionAndCouponListArea>
      )}
      {coupons.length > 0 && (
        <PromotionAndCouponListArea title={translateTemplate`Your coupons`}>
          {coupons.map(({ id, couponNumber, couponValue }, index) => (
            <PromotionAndCouponListItem
              key={id ?? index}
              label={couponText(formatAsPrice(couponValue), couponNumber ?? '')}
              // Bonus coupons come and go with the card.
              {...(couponNumber && !isBonusOCLCoupon(couponNumber) && removal(couponNumber))}
            />
          ))}
        </PromotionAndCouponListArea>
      )}
    </View>
  )
}
