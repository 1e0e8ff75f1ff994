/*
 * Shows the card carousel on a grey screen, with several slides, with a title and with a single
 * slide, which takes a different width.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { origin } from '@/platform/origin'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { CarouselCards } from './CarouselCards'

/**
 * The index makes the IDs unique, from `fox-0` to `fox-4`; the carousel uses them as React keys,
 * so duplicates would clash.
 */
const cards = Array.from({ length: 5 }, (_, i) => ({
  id: `fox-${i}`,
  image: { url: `${origin()}/media/banner/garden-960x540.svg` },
  title: 'Fox, fox, fox, fox...',
  text: '...fox, fox, fox, lalalalalalalala',
}))

const WrappedCarouselCards = (props: ComponentProps<typeof CarouselCards>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <CarouselCards {...props} />
  </ScreenWidget>
)

group('Composer|CarouselCards')
  .add('default', () => <WrappedCarouselCards properties={{ cards }} />)
  .add('1 slide', () => <WrappedCarouselCards properties={{ cards: cards.slice(0, 1) }} />)
  .add('with title', () => <WrappedCarouselCards properties={{ cards, title: 'Le Renard Roux' }} />)
  .add('playground', () => <WrappedCarouselCards properties={{ cards }} />)
