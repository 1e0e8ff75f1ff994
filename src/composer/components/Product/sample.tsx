/*
 * Gives stories a fixed product tile and a padded, light grey screen to stand on. The tile is
 * plain data and `Frame` draws whatever children it gets, so the two can be used separately.
 */
import type { PropsWithChildren } from 'react'
import { ScreenWidget } from '@/composer/widgets/ScreenWidget/ScreenWidget'
import { SPACING_OUTSIDE } from '@/theme/sizes'

// For the component catalogue.

/** Without a link or stock: it cannot be pressed. */
export const sampleTile = {
  image: { src: '/media/product/692665-front.svg' },
  oldPrice: '2.99',
  actualPrice: '1.99',
  reviewsCount: 322,
  rating: 4,
  promotion: 'Buy One Get One Free',
  skuId: '083769',
  name: 'Liquorice & Honey Lozenges, 24 lozenges',
}

export const Frame = ({ children }: PropsWithChildren) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    {children}
  </ScreenWidget>
)
