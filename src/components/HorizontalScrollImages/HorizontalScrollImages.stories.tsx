/*
 * Shows the picture row in the catalogue, with fixed content and with an editable title, loading
 * state and number of items.
 */
import { boolean, group, number, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { HorizontalScrollImages, type HorizontalScrollImagesProps } from './HorizontalScrollImages'

const items = Array.from({ length: 6 }, () => ({ id: '', image: '', link: '', accessibilityDescription: '' }))

/**
 * Passes on three props alone, so a story that sets another has to add it here.
 */
const WrappedHorizontalScrollImages = ({ loading, items, title }: HorizontalScrollImagesProps) => (
  <Screen analyticsName={null} screenTestId="storybook-horizontal-scroll-images-container">
    <HorizontalScrollImages loading={loading} items={items} title={title} />
  </Screen>
)

// The number of items starts at one because the row renders nothing for an empty list.
group('HorizontalScrollImages')
  .add('default', () => <WrappedHorizontalScrollImages title="Top Brands" items={items} />)
  .add('playground', () => (
    <WrappedHorizontalScrollImages
      loading={boolean('loading', false)}
      title={text('title', 'Top Brands')}
      items={items.slice(0, number('items length', 6, { min: 1, max: 6 }))}
    />
  ))
