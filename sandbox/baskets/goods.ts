import { productsIn, type Product } from '../assortment/products'
import { inLanguageOf } from '../core/words'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'

/** The fields of a product that a basket needs. */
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
> & { stock?: Product['stock'] }

export const donationId = '100100'

const picture = mediaAddress(picturePath.banner('garden', 240, 180))

/** Every basket offers this donation, and it is sold nowhere else. */
export function charityDonation(site: Site) {
  const say = inLanguageOf(site)
  const title = say(['Plant a school garden', 'Plant een schooltuin'])
  return {
    id: `donation-${donationId}`,
    skuId: donationId,
    images: [{ alt: title, src: picture }],
    title,
    subtitle: say([`Add ${site.currencySymbol}1 to your order`, `Geef ${site.currencySymbol}1 extra`]),
    description: say([
      'All of it goes to the Little Spades Fund, which helps schools to grow their own vegetables.',
      'Het hele bedrag gaat naar het fonds Kleine Schepjes, dat scholen helpt hun eigen groente te verbouwen.',
    ]),
  }
}

/** Builds an item that is not in the shop's range. */
const good = (id: string, name: string, price: number): Good => ({
  id,
  name,
  product: { id: `${id}00`, name },
  primaryCategory: { slug: 'donations', path: 'donations' },
  images: [[{ id, address: picture, resolution: 240 }]],
  quantity: { hasMultiplier: false, unit: '', value: 1 },
  pricePerUom: '',
  listPrice: price,
  finalPrice: price,
  promotions: [],
  deposit: null,
  isSubscribable: false,
  benefits: [],
  message: null,
  availability: { status: 'INSTOCK' },
})

/** Finds an item by SKU id: in the site's range, the donation, or the samples of the component catalogue. */
export function goodWith(skuId: string, site: Site): Good | undefined {
  const say = inLanguageOf(site)
  if (skuId === donationId)
    return good(skuId, say(['School garden donation', 'Donatie voor schooltuinen']), 1)
  if (skuId === '123id') return good(skuId, 'Some product', 60)
  return productsIn(site).get(skuId)
}
