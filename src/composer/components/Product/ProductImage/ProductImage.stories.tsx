/*
 * Shows the product picture on its own, at the component's default resolution.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { sampleTile } from '../sample'
import { ProductImage } from './ProductImage'

group('Composer|ProductImage').add('default', () => (
  <StoryFrame>
    <ProductImage source={{ uri: sampleTile.image.src }} />
  </StoryFrame>
))
