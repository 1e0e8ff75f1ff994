import { group } from '@catalogue'
import { Row } from '@/composer/widgets/Row/Row'
import { Frame, sampleTile } from '../sample'
import { ProductCard } from './ProductCard'

group('Composer|ProductCard')
  .add('single', () => (
    <Frame>
      <ProductCard {...sampleTile} />
    </Frame>
  ))
  .add('side-by-side', () => (
    <Frame>
      <Row>
        <ProductCard {...sampleTile} />
        <ProductCard {...sampleTile} />
      </Row>
    </Frame>
  ))
