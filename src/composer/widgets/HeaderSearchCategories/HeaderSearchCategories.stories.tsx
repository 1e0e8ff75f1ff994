/*
 * Shows the search header with and without its row of category shortcuts, on a grey screen.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { HeaderSearchCategories } from './HeaderSearchCategories'

/**
 * Ten entries: one promotion, then nine alike whose ids run from vitamins-1 to vitamins-9. That
 * mixes both chip styles in a single row.
 */
const categories = [
  {
    id: 'offer',
    isPromotion: true,
    link: 'shop/offer/buy-one-get-one-free',
    text: 'Buy 1 Get 1 Free',
  },
  ...Array.from({ length: 9 }, (_, i) => ({
    id: `vitamins-${i + 1}`,
    text: 'Vitamins',
    link: 'shop/vitamins-supplements/vitamins',
  })),
]

/**
 * The empty headerSearch comes first, so a story needs to pass only what it changes.
 */
const WrappedHeaderSearchCategories = ({
  properties,
}: Pick<ComponentProps<typeof HeaderSearchCategories>, 'properties'>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <HeaderSearchCategories
      translations={{ App: { search_fh: 'Search Fernhall...' } }}
      properties={{ headerSearch: {}, ...properties }}
    />
  </ScreenWidget>
)

group('Composer|HeaderSearchCategories')
  .add('default', () => <WrappedHeaderSearchCategories />)
  .add('with categories', () => <WrappedHeaderSearchCategories properties={{ categories }} />)
  .add('playground', () => <WrappedHeaderSearchCategories />)
