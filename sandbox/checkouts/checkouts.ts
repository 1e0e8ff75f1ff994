/*
 * Takes a basket through checkout: opening it, identifying the customer, and choosing a delivery
 * address, a delivery option or a collection point. The steps share two mutable records, which
 * `opened` looks up with the checkout id and the shopper. The checkout holds the customer and the
 * location, while the basket holds the charge in `basket.delivery`. `createCheckout` opens the
 * checkout whose id the later steps pass in. Choosing an option writes to both records, and a new
 * address can withdraw the choice from both, so a change to one side usually needs the same change
 * on the other.
 */
import {
  basketWith,
  checkoutWith,
  openCheckout,
  type Checkout,
  type DeliveryLocation,
} from '../baskets/state'
import { collectionOptionsAround, collectionOptionWith, type CollectionQuery } from './collectionOptions'
import { deliveryOptionsFor } from './deliveryOptions'
import { saveAddress, savedAddressesOf, type Address } from './savedAddresses'
import { refused } from '../core/refusals'
import type { SandboxRequest } from '../core/answers'
import type { Resolvers } from '../core/graphql'
import type { Shopper } from '../users/shoppers'

type CheckoutId = { checkoutId: string }
type Identity = { email?: string | null; customerId?: string | null; ochId?: string | null }
type DeliveryInformation = { contact: object; address: Address; metadata?: object | null }
type Around = CheckoutId & { query?: CollectionQuery | null; skuId?: string | null }
type Place = CheckoutId & { optionId: string; contact: object }
type Option = { deliveryOption: string; optionId?: string | null; instructions?: string | null }

const opened = ({ checkoutId }: CheckoutId, { shopper }: SandboxRequest) => checkoutWith(checkoutId, shopper)

/** Changes only the fields that are given. */
function identify(checkout: Checkout, { email, customerId, ochId }: Identity = {}) {
  // Null, undefined and empty values are all dropped, so a field can be replaced but not cleared.
  // With customerId "c1" and email null, only customerId is written, and an earlier email stays.
  const given = Object.entries({ email, customerId, ochId }).filter(([, value]) => value)
  Object.assign(checkout.customer, Object.fromEntries(given))
  return checkout
}

/**
 * Merges changes into a delivery location. A store location is not carried over, so its contact
 * and store details disappear when the shopper switches to delivery. The type fields come last, so
 * that no change can override them. A key that is given as undefined still replaces the old value;
 * only a key that is left out keeps it.
 */
function locate(checkout: Checkout, changes: Partial<DeliveryLocation>) {
  checkout.location = {
    ...(checkout.location?.type === 'DELIVERY' && checkout.location),
    ...changes,
    __typename: 'CheckoutDeliveryLocation',
    type: 'DELIVERY',
  }
  return checkout
}

/** Fills in the shopper's default address, if there is one. */
function locateAtHome(checkout: Checkout, shopper?: Shopper) {
  const home = shopper && savedAddressesOf(shopper).find(({ metadata }) => metadata.defaultDelivery)
  // An existing location stays as it is, even if it is a store. The saved entry is passed whole,
  // so its contact and metadata come along with the address.
  if (home && !checkout.location) locate(checkout, home)
}

export const checkoutSteps = {
  checkout: (args: CheckoutId, request) => opened(args, request).checkout,

  createCheckout: ({ basketId, identity }: { basketId: string; identity?: Identity }, { shopper }) => {
    const basket = basketWith(basketId, shopper)
    // A basket that already has an owner keeps it, whoever opens the checkout.
    basket.owner ??= shopper
    return identify(openCheckout(basketId), identity)
  },

  addCustomerIdentity: ({ identity, ...args }: CheckoutId & { identity: Identity }, request) =>
    identify(opened(args, request).checkout, identity),

  checkoutDeliveryAddresses: (args: CheckoutId, request) => {
    // The result is not needed, but the lookup still runs for this id and shopper before any
    // address is returned.
    opened(args, request)
    return request.shopper ? savedAddressesOf(request.shopper) : []
  },

  /** The option stays as long as it is offered at the new address, for the same day if one was chosen. */
  addDeliveryInformation: ({ input, ...args }: CheckoutId & { input: DeliveryInformation }, request) => {
    const { checkout, basket } = opened(args, request)
    // This is read before `locate` replaces the location. After a collection it holds an id such
    // as "collect-12", which matches no delivery option, so the collection charge is dropped
    // below.
    const chosen = checkout.location?.deliveryOption
    // An option without days matches by id alone. A chosen day must also be in the new list:
    // moving to an island shifts the offered days from 2–7 to 4–9 days ahead, so a day 3 days
    // ahead is lost and one 5 days ahead stays.
    const isOffered = deliveryOptionsFor(basket, input.address, request.site).some(
      ({ id, subOptions }) =>
        id === chosen?.id &&
        (!subOptions.length || subOptions.some(({ optionId }) => optionId === chosen.optionId)),
    )
    // Without this, the basket would keep the charge of an option that the new address does not
    // have.
    if (!isOffered) basket.delivery = undefined
    const { contact, address } = input
    // Metadata in the input means that the address is not saved again. Otherwise a known shopper's
    // address is saved, or matched with an earlier one, and the metadata of that entry is used. A
    // guest gets none.
    const metadata =
      input.metadata ?? (request.shopper && saveAddress(request.shopper, contact, address).metadata)
    // The null is needed, because `locate` would keep the old option if the key were left out.
    return locate(checkout, { contact, address, metadata, deliveryOption: isOffered ? chosen : null })
  },

  deliveryOptions: (args: CheckoutId, request) => {
    const { checkout, basket } = opened(args, request)
    // Without a location both values are undefined, which gives the mainland options with none of
    // them selected.
    const { address, deliveryOption } = checkout.location ?? {}
    return deliveryOptionsFor(basket, address, request.site).map((option) => ({
      ...option,
      isSelected: option.id === deliveryOption?.id,
    }))
  },

  /** From now on the basket's total includes the price of this option. */
  selectDeliveryOption: (
    { deliveryOption, optionId, instructions, ...args }: CheckoutId & Option,
    request,
  ) => {
    const { checkout, basket } = opened(args, request)
    // This has to come before the options are listed, because the address decides which ones there
    // are. It also remains in effect if the choice is refused below.
    locateAtHome(checkout, request.shopper)
    const option = deliveryOptionsFor(basket, checkout.location?.address, request.site).find(
      ({ id }) => id === deliveryOption,
    )
    // Only the option with a choice of days has suboptions. For the others `day` stays undefined
    // and the given optionId is ignored.
    const day = option?.subOptions.find((one) => one.optionId === optionId)
    // The refusal comes before the basket and the chosen option are written, so a failed attempt
    // leaves the earlier choice in place.
    if (!option || (option.subOptions.length && !day)) throw refused('It cannot be delivered like that.')
    // A day's own price goes first, since it can include a weekend surcharge. An option whose
    // price is null counts as 0.
    const price = Number((day ?? option).price?.amount ?? 0)
    // Standard delivery is stored as undefined, so the price worked out above is not recorded for
    // it. Only a chosen day supplies a last order time.
    basket.delivery = option.id === 'standard' ? undefined : { id: option.id, price, lastOrder: day?.cutoff }
    // The day's fields replace the option's price, cutoff, time window and optionId. The id is
    // then put back, because the day has an id of its own, and later steps compare this one with
    // the ids of the options.
    return locate(checkout, { instructions, deliveryOption: { ...option, ...day, id: option.id } })
  },

  /** A search for a product's stock in stores comes without a checkout. */
  checkoutCollectionOptions: ({ checkoutId, query, skuId }: Around, request) => {
    if (checkoutId) opened({ checkoutId }, request)
    return collectionOptionsAround(query ?? {}, request.site, skuId)
  },

  /** The collection point replaces the address, and its charge replaces that of the delivery. */
  selectCollectionOption: ({ optionId, contact, ...args }: Place, request) => {
    const { checkout, basket } = opened(args, request)
    const option = collectionOptionWith(optionId, request.site)
    if (!option) throw refused('It cannot be collected there.')
    // The store details move to the location itself, so they are taken out of the option to avoid
    // storing them twice.
    const { storeDetails, ...deliveryOption } = option
    const { id, price, timeWindow } = option
    basket.delivery = { id, price: Number(price.amount), lastOrder: timeWindow.to }
    // The location is built from scratch instead of through `locate`, so the address, metadata and
    // instructions of an earlier delivery do not linger.
    checkout.location = {
      __typename: 'CheckoutStoreLocation',
      type: 'STORE',
      contact,
      deliveryOption: { ...deliveryOption, optionId },
      storeDetails,
    }
    return checkout
  },
} satisfies Resolvers
