import { group } from '@catalogue'
import { Frame, sampleTile } from '../sample'
import { ProductImage } from './ProductImage'

group('Composer|ProductImage').add('default', () => (
  <Frame>
    <ProductImage source={{ uri: sampleTile.image.src }} />
  </Frame>
))
