/*
 * Registers two stories of the messages row with an adjustable message count that starts at 10.
 */
import { group, number } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { defaultContext, MessageContext } from '@/messages/messages'
import { ListRowMessages } from './ListRowMessages'

/**
 * Replaces only `count` and keeps the rest of the default context. A count of 0 is the case
 * without dot and badge.
 */
const WrappedListRowMessages = ({ count }: { count: number }) => (
  <StoryFrame>
    <MessageContext value={{ ...defaultContext, count }}>
      <ListRowMessages properties={{ text: 'Messages' }} />
    </MessageContext>
  </StoryFrame>
)

group('Composer|ListRowMessages')
  .add('default', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
  .add('playground', () => <WrappedListRowMessages count={number('Message Count', 10)} />)
