import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { useAuthentication } from '@/utils/authentication'
import { TextWidget } from '../Text/TextWidget'
import { WebViewAuth } from './WebViewAuth'

const WrappedWebViewAuth = () => {
  const { loading, user } = useAuthentication()
  return (
    <StoryFrame>
      {loading || user ? (
        <WebViewAuth properties={{ uri: 'my-account/my-details/view', screenName: 'My Details' }} />
      ) : (
        // The widget would send a guest to another screen, away from the catalogue.
        <TextWidget properties={{ text: 'Sign in to see this story.' }} />
      )}
    </StoryFrame>
  )
}

group('Composer|WebViewAuth')
  .add('default', () => <WrappedWebViewAuth />)
  .add('playground', () => <WrappedWebViewAuth />)
