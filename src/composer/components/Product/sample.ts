import { origin } from '@/platform/origin'

// For the component catalogue.

/** Without a link or stock: it cannot be pressed. */
export const sampleTile = {
  image: { src: `${origin()}/media/product/692665-front.svg` },
  oldPrice: '2.99',
  actualPrice: '1.99',
  reviewsCount: 322,
  rating: 4,
  promotion: 'Buy One Get One Free',
  skuId: '083769',
  name: 'Liquorice & Honey Lozenges, 24 lozenges',
}
