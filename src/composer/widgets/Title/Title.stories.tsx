import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { Title } from './Title'

const WrappedTitle = (props: ComponentProps<typeof Title>) => (
  <StoryFrame>
    <Title {...props} />
  </StoryFrame>
)

group('Composer|Title')
  .add('default', () => <WrappedTitle properties={{ text: 'Title' }} />)
  .add('playground', () => <WrappedTitle properties={{ text: 'Title' }} />)
