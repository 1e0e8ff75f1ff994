/*
 * Shows the linked card around two kinds of content, a text and a text with an icon. The
 * catalogue's five entries share two render functions, so a change to one of them shows up in
 * several entries.
 */
import { group } from '@catalogue'
import type { PropsWithChildren } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { cardPaddingsPresets } from '@/composer/style/presets'
import { IconText } from '../IconText/IconText'
import { TextWidget } from '../Text/TextWidget'
import { CardLink } from './CardLink'

/**
 * Paddings are passed explicitly because the card gives none to a side that is left out.
 */
const WrappedCardLink = ({ children }: PropsWithChildren) => (
  <StoryFrame>
    <CardLink properties={{ shadowLevel: 1, paddings: cardPaddingsPresets }}>{children}</CardLink>
  </StoryFrame>
)

const withText = () => (
  <WrappedCardLink>
    <TextWidget properties={{ text: 'CardLink' }} />
  </WrappedCardLink>
)
const withIcon = () => (
  <WrappedCardLink>
    <IconText properties={{ text: 'CardLink', icon: { type: 'Cog' } }} />
  </WrappedCardLink>
)

group('Composer|CardLink')
  .add('default', withText)
  .add('text', withText)
  .add('image', withText)
  .add('icon & text', withIcon)
  .add('playground', withIcon)
