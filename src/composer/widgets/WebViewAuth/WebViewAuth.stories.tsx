import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { WebViewAuth } from './WebViewAuth'

const WrappedWebViewAuth = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <WebViewAuth properties={{ uri: 'my-account/my-details/view', screenName: 'My Details' }} />
  </ScreenWidget>
)

group('Composer|WebViewAuth')
  .add('default', () => <WrappedWebViewAuth />)
  .add('playground', () => <WrappedWebViewAuth />)
