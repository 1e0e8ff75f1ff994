import { ProductAvailabilityStatus } from '@/backend/generated'
import { origin } from '@/platform/origin'

// The component catalogue shows these sample products.

const promotions = [
  { text: 'First promo', slug: 'first-promo', isBanner: false },
  { text: 'Second promo', slug: 'second-promo', isBanner: false },
]

export const sampleProduct = {
  id: '123id',
  images: [[{ address: `${origin()}/media/product/692665-front.svg`, resolution: 120 }]],
  name: 'Some product',
  listPrice: 61,
  finalPrice: 60,
  rating: 4,
  promotions,
  availability: { skuId: '123id', status: ProductAvailabilityStatus.Instock },
  stockPromotionThreshold: { key: 'This stuff will taste bad eventually' },
}

export const sampleProducts = [
  { id: '123id', name: 'Some product', listPrice: 61, finalPrice: 60, rating: 4, promotions },
]
