/*
 * Registers two stories that render the localized text in the story frame with the same
 * properties.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { LocalizedText } from './LocalizedText'

/**
 * Takes all props of the widget, so a story can pass interpolations too.
 */
const WrappedLocalizedText = (props: ComponentProps<typeof LocalizedText>) => (
  <StoryFrame>
    <LocalizedText {...props} />
  </StoryFrame>
)

group('Composer|LocalizedText')
  .add('default', () => <WrappedLocalizedText properties={{ text: '' }} />)
  .add('playground', () => <WrappedLocalizedText properties={{ text: '' }} />)
