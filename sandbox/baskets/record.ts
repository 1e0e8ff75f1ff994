/*
 * Turns a stored basket into the record that the API returns, without changing the basket. Items
 * are first matched with their products, the resulting lines go through `totalsOf`, and the
 * amounts are then combined with texts in the site's language. The stored items, the calculated
 * lines and the answer's items are matched by position, so their order must stay the same
 * throughout. Besides answering requests, the record is how `addCode` learns whether a voucher was
 * refused or the coupons exceed the basket.
 */
import { offers } from '../assortment/offers'
import { money, roundAmount } from '../assortment/prices'
import { inLanguageOf } from '../core/words'
import { customerOf } from '../users/customers'
import { deliveryTermsOf } from '../checkouts/deliveryTerms'
import type { Site } from '../regions/sites'
import { charityDonation, goodWith, type Good } from './goods'
import { checkouts, type Basket, type Item } from './state'
import { missingFor, totalsOf, type Line } from './totals'
import { vouchers, type Voucher } from './vouchers'

/**
 * Keeps the shopper's item, its product and the line for the calculation together, so that later
 * steps need no second lookup.
 */
type Held = { item: Item; good: Good; line: Line }

/** Products give their deposit only as a text, such as "€1.80". */
const depositOn = ({ deposit }: Good) => Number(deposit?.totalPrice.replace(/\D/g, '') ?? 0) / 100

function heldBy({ items }: Basket, site: Site): Held[] {
  return items.flatMap((item) => {
    const good = goodWith(item.skuId, site)
    // An item whose product the site does not have is left out of the answer and of all totals,
    // but it stays in the stored basket.
    if (!good) return []
    // Only the first promotion counts towards the price, although the item's record names them
    // all. The deposit is read by stripping all but the digits, so "€1.80" becomes 180 and then
    // 1.8. This relies on the text having two decimals.
    const line = {
      id: good.id,
      quantity: item.quantity,
      listPrice: good.listPrice,
      finalPrice: good.finalPrice,
      offer: good.promotions[0]?.slug,
      deposit: depositOn(good),
    }
    return [{ item, good, line }]
  })
}

const voucherText = (code: string, { percent, amount = 0 }: Voucher, site: Site) => {
  // A percentage wins over an amount, as it does in the tester hints. The totals, however, would
  // apply both if a voucher had both.
  const reduction = percent ? `${percent}%` : roundAmount(amount, site)
  return inLanguageOf(site)([`${reduction} off with ${code}`, `${reduction} korting met ${code}`])
}

function promotionOf(
  { id, discount }: { id: string; discount: number },
  { id: basketId, vouchers: codes }: Basket,
  site: Site,
) {
  // The totals list offers and vouchers together, with a slug or a code as the id. Searching the
  // basket's own codes tells them apart, and also narrows the id to a known voucher code.
  const code = codes.find((one) => one === id)
  return code
    ? { id: `${basketId}-${id}`, discount, alias: code, promotion: voucherText(code, vouchers[code], site) }
    : { id: `${basketId}-${id}`, discount, promotion: inLanguageOf(site)(offers[id]?.text ?? ['', '']) }
}

function deliveryMessage(isFree: boolean, remainingSpend: number, isEmpty: boolean, site: Site) {
  const say = inLanguageOf(site)
  const amount = roundAmount(remainingSpend, site)
  // Tested before emptiness, so staff see this text even with an empty basket.
  if (isFree) return say(['You get free standard delivery', 'Je krijgt gratis standaardbezorging'])
  // In an empty basket nothing has been spent, so the remaining amount equals the whole threshold
  // and can be shown as "from".
  return isEmpty
    ? say([`Free delivery from ${amount}`, `Gratis bezorging vanaf ${amount}`])
    : say([`Spend ${amount} more for free delivery`, `Nog ${amount} tot gratis bezorging`])
}

/** Whether the product has sold out while the shopper was at the checkout. */
const isGone = ({ stock }: Good, basketId: string) =>
  stock === 'gone-on-paying' &&
  [...checkouts.current.values()].some((checkout) => checkout.basketId === basketId)

function itemRecord(
  { item, good }: Held,
  { subtotal, total }: { subtotal: number; total: number },
  missing: number,
  basketId: string,
  site: Site,
) {
  const say = inLanguageOf(site)
  // One-off items are stored without these fields, but the answer spells them out as NONE. The
  // same word is refused when it comes in with an added item.
  const { period = 'NONE', frequency = 'NONE' } = item
  // A product marked as gone on paying stays available until some checkout exists for this basket.
  const isAvailable = good.availability.status.endsWith('INSTOCK') && !isGone(good, basketId)
  const offer = good.promotions.map(({ text }) => text)
  return {
    id: good.id,
    category: good.primaryCategory.slug,
    productId: good.product.id,
    product: good.product,
    name: good.name,
    deposit: good.deposit && { ...good.deposit, totalPrice: money(depositOn(good) * item.quantity, site) },
    size: good.quantity,
    pricePerUom: good.pricePerUom,
    unitWasPrice: good.listPrice,
    unitNowPrice: good.finalPrice,
    subtotal,
    total,
    quantity: item.quantity,
    isSubscribable: good.isSubscribable,
    images: good.images[0] ?? [],
    promoAttractMessage: missing ? say([`Add ${missing} more: ${offer}`, `Nog ${missing}: ${offer}`]) : null,
    promoNames: offer,
    message: isAvailable
      ? good.message
      : say(['Sold out. Remove it to check out.', 'Uitverkocht. Verwijder het om af te rekenen.']),
    isAvailable,
    isActive: true,
    isPublished: true,
    subscription: { id: `${basketId}-${good.id}`, isSubscription: Boolean(item.period), period, frequency },
    benefits: good.benefits,
  }
}

/** Builds the API's answer for a basket, with the site's prices and texts. */
export function recordOf(basket: Basket, site: Site) {
  const say = inLanguageOf(site)
  const held = heldBy(basket, site)
  const lines = held.map(({ line }) => line)
  const delivery = deliveryTermsOf(site)
  // A basket whose owner has no customer record counts as not being staff's.
  const isStaff = Boolean(customerOf(basket.owner)?.isStaff)
  // Vouchers are passed in the order of entry, because each works on what the earlier ones left.
  // On goods of 30, 10% and then 5 off saves 8, while 5 off and then 10% saves 7.50. For the
  // delivery price, one chosen at the checkout comes first, even for staff. Otherwise staff pay 0,
  // and for others undefined leaves the choice to the spending threshold.
  const totals = totalsOf(
    {
      lines,
      vouchers: Object.fromEntries(basket.vouchers.map((code) => [code, vouchers[code]])),
      coupons: basket.coupons.map(({ value }) => value),
    },
    {
      ...delivery,
      pointsPerCurrencyUnit: site.pointsPerCurrencyUnit,
      chosen: basket.delivery?.price ?? (isStaff ? 0 : undefined),
    },
  )
  // True if the coupons are worth more than the goods after discounts. None is then deducted or
  // listed on the card, though the basket still stores them.
  const { couponsExceed } = totals
  // The totals know only the threshold, so the staff benefit has to be added here for the message,
  // percentage and remaining spend to agree with it.
  const isFree = totals.isFree || isStaff
  const remainingSpend = isFree ? 0 : totals.remainingSpend
  // The percentage shows progress towards free delivery: with a threshold of 25 and 15.02 still to
  // spend, 1 - 0.6008 rounds to 40.
  return {
    id: basket.id,
    defaultDeliveryOption: 'standard',
    deliveryQualification: {
      remainingPercentage: Math.round(100 * (1 - remainingSpend / delivery.freeFrom)),
      remainingSpend,
      message: deliveryMessage(isFree, remainingSpend, !lines.length, site),
      qualified: isFree,
    },
    shipping: {
      deliveryType: basket.delivery?.id ?? 'standard',
      price: totals.shipping,
      discount: isFree && !basket.delivery ? delivery.standard : 0,
    },
    charityDonation: charityDonation(site),
    items: held.map((one, i) =>
      itemRecord(
        one,
        totals.lines[i] ?? { subtotal: 0, total: 0 },
        missingFor(one.line, lines),
        basket.id,
        site,
      ),
    ),
    isStaff,
    hasSubscription: held.some(({ item }) => item.period),
    totalItems: lines.reduce((count, { quantity }) => count + quantity, 0),
    totalUniqueItems: lines.length,
    promotions: totals.promotions.map((promotion) => promotionOf(promotion, basket, site)),
    promotionWarnings: totals.refused.map((code) => ({
      id: `${basket.id}-${code}`,
      code,
      errorCode: 'MINIMUM_SPEND',
      description: say([
        `There is not enough in your basket yet for ${code}.`,
        `Er zit nog niet genoeg in je mandje voor ${code}.`,
      ]),
    })),
    rewardPoints: totals.points,
    couponTotal: totals.couponTotal,
    discount: totals.discount,
    subtotal: totals.subtotal,
    total: totals.total,
    totalDeposit: totals.totalDeposit,
    oclCard: basket.card && {
      id: `${basket.id}-${basket.card.number}`,
      cardNumber: basket.card.number,
      cardStatus: basket.card.status,
      cardProgram: 'Orchard Club',
      memberStatus: 'MEMBER',
      couponsValueExceedsBasketTotal: couponsExceed,
      coupons: couponsExceed
        ? []
        : basket.coupons.map(({ number, value }) => ({
            id: `${basket.id}-${number}`,
            couponNumber: number,
            couponStatus: 'APPLIED',
            couponValue: value,
          })),
    },
  }
}
