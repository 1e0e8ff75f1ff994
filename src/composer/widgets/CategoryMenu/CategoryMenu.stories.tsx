/*
 * Registers two catalogue entries that both render the category menu with empty properties inside
 * a story frame.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { CategoryMenu } from './CategoryMenu'

const WrappedCategoryMenu = () => (
  <StoryFrame>
    <CategoryMenu properties={{}} />
  </StoryFrame>
)

group('Composer|CategoryMenu')
  .add('default', () => <WrappedCategoryMenu />)
  .add('playground', () => <WrappedCategoryMenu />)
