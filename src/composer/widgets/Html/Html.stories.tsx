/*
 * Shows the HTML widget in a story frame, once with a fixed paragraph and once with markup that
 * can be edited in the catalogue.
 */
import { group, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { HtmlWidget } from './HtmlWidget'

const WrappedHtmlWidget = (props: ComponentProps<typeof HtmlWidget>) => (
  <StoryFrame>
    <HtmlWidget {...props} />
  </StoryFrame>
)

group('Composer|Html')
  .add('default', () => <WrappedHtmlWidget properties={{ content: '<p>Hello html widget!</p>' }} />)
  .add('playground', () => (
    <WrappedHtmlWidget properties={{ content: text('HTML', '<p>I can be changed!</p>') }} />
  ))
