import { group, number } from '@catalogue'
import { defaultContext, MessagesContext } from '@/messages/messages'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ListRowMessages } from './ListRowMessages'

const WrappedListRowMessages = ({ count }: { count: number }) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <MessagesContext value={{ ...defaultContext, count }}>
      <ListRowMessages properties={{ text: 'Messages' }} />
    </MessagesContext>
  </ScreenWidget>
)

group('Composer|ListRowMessages')
  .add('default', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
  .add('playground', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
