/*
 * Shows the closing header inside a screen with a grey background, once with a fixed title and
 * once with a title that can be edited.
 */
import { group, text } from '@catalogue'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { HeaderClose } from './HeaderClose'

const WrappedHeaderClose = ({ title }: { title: string }) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <HeaderClose properties={{ title }} />
  </ScreenWidget>
)

group('Composer|HeaderClose')
  .add('default', () => <WrappedHeaderClose title="A header" />)
  .add('playground', () => <WrappedHeaderClose title={text('Title', 'A Header')} />)
