/*
 * Shows the hero carousel on a grey screen with five linked slides, each with a picture, words and
 * a button.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { origin } from '@/platform/origin'
import { randomId } from '@/platform/randomId'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { CarouselHero } from './CarouselHero'

/**
 * The list is built once, when the module loads, so the random IDs stay the same across renders
 * and the slides keep their React keys.
 */
const cards = Array.from({ length: 5 }, () => ({
  id: randomId(),
  image: { url: `${origin()}/media/banner/garden-1280x720.svg` },
  title: 'Fox, fox, fox, fox...',
  text: '...fox, fox, fox, lalalalalalalala',
  link: '/',
  button: { text: 'Shop Now' },
}))

const WrappedCarouselHero = (props: ComponentProps<typeof CarouselHero>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <CarouselHero {...props} />
  </ScreenWidget>
)

group('Composer|CarouselHero')
  .add('default', () => <WrappedCarouselHero properties={{ cards }} />)
  .add('playground', () => <WrappedCarouselHero properties={{ cards }} />)
