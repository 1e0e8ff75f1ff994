import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { Events } from './Events'

const WrappedEvents = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <Events properties={{}} />
  </ScreenWidget>
)

group('Composer|Events')
  .add('default', () => <WrappedEvents />)
  .add('playground', () => <WrappedEvents />)
