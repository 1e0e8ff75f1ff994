import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { WebViewAuth } from './WebViewAuth'

const WrappedWebViewAuth = () => (
  <StoryFrame>
    <WebViewAuth properties={{ uri: 'my-account/my-details/view', screenName: 'My Details' }} />
  </StoryFrame>
)

group('Composer|WebViewAuth')
  .add('default', () => <WrappedWebViewAuth />)
  .add('playground', () => <WrappedWebViewAuth />)
