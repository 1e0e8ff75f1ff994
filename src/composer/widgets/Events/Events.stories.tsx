/*
 * Registers two identical stories of Events without topics, which subscribes to nothing and has no
 * children.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { Events } from './Events'

const WrappedEvents = () => (
  <StoryFrame>
    <Events properties={{}} />
  </StoryFrame>
)

group('Composer|Events')
  .add('default', () => <WrappedEvents />)
  .add('playground', () => <WrappedEvents />)
