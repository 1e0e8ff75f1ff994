import { group, text } from '@catalogue'
import { NavHeader } from '../NavHeader/NavHeader'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ComposerWebView } from './ComposerWebView'

const WrappedWebView = ({ uri }: { uri: string }) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <NavHeader properties={{ text: 'Webview' }} />
    <ComposerWebView properties={{ uri }} />
  </ScreenWidget>
)

group('Composer|WebView')
  .add('default', () => <WrappedWebView uri="shop/food-drink/drinks" />)
  .add('playground', () => <WrappedWebView uri={text('Url', 'shop/food-drink/drinks')} />)
