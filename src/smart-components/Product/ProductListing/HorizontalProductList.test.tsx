import { fireEvent, screen } from '@testing-library/react-native'
import { aListedProduct } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { HorizontalProductList } from './HorizontalProductList'

it.each([false, true])(
  'loads the pictures far beyond the edge once the row moves, compact: %s',
  (compact) => {
    const products = Array.from({ length: 12 }, (_, i) =>
      aListedProduct({
        id: `${i}`,
        images: [[{ id: `${i}`, address: `https://example.com/${i}.webp` }]] as never,
      }),
    )
    // Products that are no longer sold take no place.
    renderApp(<HorizontalProductList products={[null, null, ...products]} compact={compact} />)
    const loading = () =>
      screen
        .getAllByTestId(compact ? 'compact-listing-image' : 'listing-image')
        .filter(({ props }) => (props.source as object[] | null)?.length)
    // Two tiles and a part of the third are in sight, and a first swipe brings the next four.
    expect(loading()).toHaveLength(7)
    fireEvent(screen.getByTestId('horizontal-scroll-list'), 'scroll', { nativeEvent: {} })
    expect(loading()).toHaveLength(12)
  },
)
