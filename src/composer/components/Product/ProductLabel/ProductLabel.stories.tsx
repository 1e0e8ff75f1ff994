/*
 * Shows a labelled card beside a plain one, once with a picture label and once with a text label
 * in its own colours.
 */
import { group } from '@catalogue'
import { Row } from '@/composer/widgets/Row/Row'
import { ProductCard } from '../ProductCard/ProductCard'
import { StoryFrame } from '@/composer/StoryFrame'
import { sampleTile } from '../sample'
import type { ProductLabelRecord } from './ProductLabel'

/**
 * Encoded because a raw "#" in the colours would end the data URI. The address contains no ".svg",
 * so the label draws it through `Image`, not `RemoteSvg`.
 */
const badge = `data:image/svg+xml,${encodeURIComponent(`
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 50 50">
    <circle cx="25" cy="25" r="25" fill="#00594c"/>
    <path d="M14 30C14 18 24 14 37 14c0 13-6 21-17 20m-5 4c3-8 8-12 14-15" fill="none" stroke="#fff" stroke-width="2.5"/>
  </svg>`)}`

const Wrapped = (productLabel: ProductLabelRecord) => (
  <StoryFrame>
    <Row>
      <ProductCard {...sampleTile} />
      <ProductCard {...sampleTile} productLabel={productLabel} />
    </Row>
  </StoryFrame>
)

group('Composer|ProductLabel')
  .add('image label', () => Wrapped({ image: badge }))
  .add('text label', () =>
    Wrapped({
      textLabelInfo: { backgroundColor: '#F6E310', textColor: '#000000', text: 'Immunity Support' },
    }),
  )
