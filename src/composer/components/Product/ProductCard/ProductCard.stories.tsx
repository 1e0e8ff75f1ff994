/*
 * Shows the card alone and as a pair in a row, both filled from the same sample tile, to compare
 * its natural height with its layout beside a neighbour.
 */
import { group } from '@catalogue'
import { View } from 'react-native'
import { Row } from '@/composer/widgets/Row/Row'
import { StoryFrame } from '@/composer/StoryFrame'
import { sampleTile } from '../sample'
import { ProductCard } from './ProductCard'

group('Composer|ProductCard')
  .add('single', () => (
    <StoryFrame>
      {/* This wrapper keeps the card as high as its content. */}
      <View>
        <ProductCard {...sampleTile} />
      </View>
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
