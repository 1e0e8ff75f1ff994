import { group } from '@catalogue'
import { Frame } from '../sample'
import { ProductPrice } from './ProductPrice'

group('Composer|ProductPrice')
  .add('with salePrice', () => (
    <Frame>
      <ProductPrice listPrice={4} salePrice={2} />
    </Frame>
  ))
  .add('without salePrice', () => (
    <Frame>
      <ProductPrice listPrice={4} salePrice={0} />
    </Frame>
  ))
