import { origin } from '@/platform/origin'

// Sample data for the component catalogue.

/** This tile has no link and no stock, so it cannot be pressed. */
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
