import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { Background } from './Background'

const WrappedBackground = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <Background />
  </ScreenWidget>
)

group('Composer|Background')
  .add('default', () => <WrappedBackground />)
  .add('playground', () => <WrappedBackground />)
