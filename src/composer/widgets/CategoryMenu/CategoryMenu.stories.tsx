import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { CategoryMenu } from './CategoryMenu'

const WrappedCategoryMenu = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <CategoryMenu properties={{}} />
  </ScreenWidget>
)

group('Composer|CategoryMenu')
  .add('default', () => <WrappedCategoryMenu />)
  .add('playground', () => <WrappedCategoryMenu />)
