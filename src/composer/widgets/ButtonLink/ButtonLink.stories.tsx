import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { ButtonLink } from './ButtonLink'

const words = ['almond', 'oat', 'lavender', 'willow', 'citrus', 'honey', 'meadow', 'linen']
const randomWords = () =>
  Array.from({ length: 3 }, () => words[Math.floor(Math.random() * words.length)]).join(' ')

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
