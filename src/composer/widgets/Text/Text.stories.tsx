import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { TextWidget } from './TextWidget'

const WrappedTextWidget = (props: ComponentProps<typeof TextWidget>) => (
  <StoryFrame>
    <TextWidget {...props} />
  </StoryFrame>
)

group('Composer|Text')
  .add('default', () => <WrappedTextWidget properties={{ text: '' }} />)
  .add('playground', () => <WrappedTextWidget properties={{ text: '' }} />)
