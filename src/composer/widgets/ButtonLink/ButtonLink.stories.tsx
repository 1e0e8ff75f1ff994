/*
 * Registers two catalogue entries for the button inside a story frame. One passes empty
 * properties, so the component's own defaults show; the other sets a look, random words and a shop
 * link.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { randomWords } from '@/composer/randomWords'
import { StoryFrame } from '@/composer/StoryFrame'
import { ButtonLink } from './ButtonLink'

const WrappedButtonLink = (props: ComponentProps<typeof ButtonLink>) => (
  <StoryFrame>
    <ButtonLink {...props} />
  </StoryFrame>
)

group('Composer|ButtonLink')
  .add('default', () => <WrappedButtonLink properties={{}} />)
  .add('playground', () => (
    <WrappedButtonLink
      properties={{
        type: 'secondary',
        variant: 'outlined',
        autoWidth: true,
        text: randomWords(),
        link: 'shop/food-drink',
      }}
    />
  ))
