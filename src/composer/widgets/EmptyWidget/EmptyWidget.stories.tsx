/*
 * Registers two identical stories of a widget that renders null, so both show just the story
 * frame.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { EmptyWidget } from './EmptyWidget'

const WrappedEmptyWidget = () => (
  <StoryFrame>
    <EmptyWidget />
  </StoryFrame>
)

group('Composer|EmptyWidget')
  .add('default', () => <WrappedEmptyWidget />)
  .add('playground', () => <WrappedEmptyWidget />)
