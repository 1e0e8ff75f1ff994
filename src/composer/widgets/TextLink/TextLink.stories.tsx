import { group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { TextLink } from './TextLink'

const sizes = ['xs', 'sm', 'md'] as const

const WrappedTextLink = (props: ComponentProps<typeof TextLink>) => (
  <StoryFrame>
    <TextLink {...props} />
  </StoryFrame>
)

group('Composer|TextLink')
  .add('default', () => <WrappedTextLink properties={{ text: 'example link' }} />)
  .add('playground', () => (
    <WrappedTextLink
      properties={{ text: text('Text', ''), link: text('Link', ''), size: select('Size', 'md', sizes) }}
    />
  ))
