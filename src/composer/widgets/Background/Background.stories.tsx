/*
 * Shows the background alone in a story frame; both stories are the same.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { Background } from './Background'

const WrappedBackground = () => (
  <StoryFrame>
    <Background />
  </StoryFrame>
)

group('Composer|Background')
  .add('default', () => <WrappedBackground />)
  .add('playground', () => <WrappedBackground />)
