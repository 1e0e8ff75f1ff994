import { productsIn, type Product } from '../assortment/products'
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
> & { stock?: Product['stock'] }

export const donationId = '100100'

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
    subtitle: say([`Add ${site.currencySymbol}1 to your order`, `Geef ${site.currencySymbol}1 extra`]),
    description: say([
      'All of it goes to the Little Spades Fund, which helps schools to grow their own vegetables.',
      'Het hele bedrag gaat naar het fonds Kleine Schepjes, dat scholen helpt hun eigen groente te verbouwen.',
    ]),
  }
}

/** What is no product of the shop's range. */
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

/** By sku id: the range of the site, the donation, and what the component catalogue adds. */
export function goodWith(skuId: string, site: Site): Good | undefined {
  const say = inLanguageOf(site)
  if (skuId === donationId)
    return good(skuId, say(['School garden donation', 'Donatie voor schooltuinen']), 1)
  if (skuId === '123id') return good(skuId, 'Some product', 60)
  return productsIn(site).get(skuId)
}
