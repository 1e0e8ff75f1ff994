import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { EmptyWidget } from './EmptyWidget'

const WrappedEmptyWidget = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <EmptyWidget />
  </ScreenWidget>
)

group('Composer|EmptyWidget')
  .add('default', () => <WrappedEmptyWidget />)
  .add('playground', () => <WrappedEmptyWidget />)
