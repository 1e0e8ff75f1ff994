import { group, number } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { defaultContext, MessagesContext } from '@/messages/messages'
import { ListRowMessages } from './ListRowMessages'

const WrappedListRowMessages = ({ count }: { count: number }) => (
  <StoryFrame>
    <MessagesContext value={{ ...defaultContext, count }}>
      <ListRowMessages properties={{ text: 'Messages' }} />
    </MessagesContext>
  </StoryFrame>
)

group('Composer|ListRowMessages')
  .add('default', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
  .add('playground', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
