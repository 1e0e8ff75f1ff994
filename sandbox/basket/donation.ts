/*
 * Describes the charity donation in two shapes: the offer that a shopper sees, and the good that
 * lies in the basket once it is accepted. Both take their id and picture from the same constants,
 * so the skuId of the offer is the id of the good.
 */
import type { Product } from '../assortment/products'
import { inLanguageOf } from '../assortment/words'
import { mediaAddress, picturePath } from '../pictures'
import type { Site } from '../sites'

/** What a basket has to know of what lies in it. */
export type Good = Pick<
  Product,
  | 'id'
  | 'name'
  | 'product'
  | 'primaryCategory'
  | 'images'
  | 'quantity'
  | 'pricePerUom'
  | 'listPrice'
  | 'finalPrice'
  | 'promotions'
  | 'deposit'
  | 'isSubscribable'
  | 'benefits'
  | 'message'
  | 'availability'
>

export const donationId = '100100'

/**
 * Made once on loading, as it is the same for all sites. Its width of 240 comes back as the
 * resolution in donation.
 */
const picture = mediaAddress(picturePath.banner('garden', 240, 180))

/** Offered in every basket, and sold nowhere else. */
export function charityDonation(site: Site) {
  const say = inLanguageOf(site)
  const title = say(['Plant a school garden', 'Plant een schooltuin'])
  return {
    id: `donation-${donationId}`,
    skuId: donationId,
    images: [{ alt: title, src: picture }],
    title,
    subtitle: say([`Add ${site.currencySymbol}1 to your order`, `Geef ${site.currencySymbol} 1 extra`]),
    description: say([
      'All of it goes to the Little Spades Fund, which helps schools to grow their own vegetables.',
      'Het hele bedrag gaat naar het fonds Kleine Schepjes, dat scholen helpt hun eigen groente te verbouwen.',
    ]),
  }
}

/**
 * Both prices are 1 in the currency of the site. The subtitle of the offer names that amount too,
 * so change them together.
 */
export function donation(site: Site): Good {
  const name = inLanguageOf(site)(['School garden donation', 'Donatie voor schooltuinen'])
  return {
    id: donationId,
    name,
    product: { id: `${donationId}00`, name },
    primaryCategory: { slug: 'donations', path: 'donations' },
    images: [[{ id: donationId, address: picture, resolution: 240 }]],
    quantity: { hasMultiplier: false, unit: '', value: 1 },
    pricePerUom: '',
    listPrice: 1,
    finalPrice: 1,
    promotions: [],
    deposit: null,
    isSubscribable: false,
    benefits: [],
    message: null,
    availability: { status: 'INSTOCK' },
  }
}
