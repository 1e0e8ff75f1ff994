/*
 * Prepares slides with hero tap analytics and shows them as captioned cards without gaps, outer
 * offset, rounded corners or shadow.
 */
import { AnalyticsEvents } from '@/composer/components/analytics'
import { CarouselArea } from '@/composer/components/Carousel/CarouselArea'
import { slidesOf, type Slide } from '@/composer/components/Carousel/slides'
import type { WidgetProps } from '@/composer/widget'
import { Colours } from '@/theme/colours'
import { CardImageCaption } from '../CardImageCaption/CardImageCaption'

type CarouselHeroProps = Partial<WidgetProps<{ cards: Slide[] }>>

/**
 * Overrides the rounded corners that the card sets by default.
 */
const square = { borderRadius: 0 }
/**
 * Needed because the captioned card makes its text dark as soon as it has a background colour.
 */
const white = { color: Colours.WHITE }

/** Large slides from edge to edge. */
export function CarouselHero({ properties = {}, meta, testID = 'carousel-hero' }: CarouselHeroProps) {
  const slides = slidesOf(properties.cards, {
    meta,
    id: `${testID}-card`,
    event: AnalyticsEvents.TAP_HERO_BANNER,
  })
  // The slide is spread first, so the fixed background and shadow level replace whatever the slide
  // brings along.
  return (
    <CarouselArea accessibility={{ testID }} offset={0} spacing={0}>
      {slides.map((slide, i) => (
        <CardImageCaption
          key={slide.id ?? i}
          properties={{ ...slide, backgroundColor: Colours.DARK_GREEN, shadowLevel: 0 }}
          cardStyle={square}
          titleStyle={white}
          textStyle={white}
        />
      ))}
    </CarouselArea>
  )
}
