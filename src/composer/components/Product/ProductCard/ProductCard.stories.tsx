import { group } from '@catalogue'
import { Row } from '@/composer/widgets/Row/Row'
import { StoryFrame } from '@/composer/StoryFrame'
import { sampleTile } from '../sample'
import { ProductCard } from './ProductCard'

group('Composer|ProductCard')
  .add('single', () => (
    <StoryFrame>
      <ProductCard {...sampleTile} />
    </StoryFrame>
  ))
  .add('side-by-side', () => (
    <StoryFrame>
      <Row>
        <ProductCard {...sampleTile} />
        <ProductCard {...sampleTile} />
      </Row>
    </StoryFrame>
  ))
