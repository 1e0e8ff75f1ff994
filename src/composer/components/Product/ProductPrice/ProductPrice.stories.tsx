/*
 * Shows both price layouts: 4 above a sale price of 2, and 4 alone, because a sale price of 0
 * counts as none.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { ProductPrice } from './ProductPrice'

group('Composer|ProductPrice')
  .add('with salePrice', () => (
    <StoryFrame>
      <ProductPrice listPrice={4} salePrice={2} />
    </StoryFrame>
  ))
  .add('without salePrice', () => (
    <StoryFrame>
      <ProductPrice listPrice={4} salePrice={0} />
    </StoryFrame>
  ))
