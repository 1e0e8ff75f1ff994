/*
 * Turns the content's cards into slides that carry their tap analytics, and lays them out as
 * captioned cards in a swipeable area.
 */
import { AnalyticsEvents } from '@/composer/components/analytics'
import { CarouselArea } from '@/composer/components/Carousel/CarouselArea'
import { slidesOf, type Slide } from '@/composer/components/Carousel/slides'
import type { WidgetProps } from '@/composer/widget'
import { CardImageCaption } from '../CardImageCaption/CardImageCaption'

type CarouselCardsProps = Partial<WidgetProps<{ title: string; cards: Slide[] }>>

/** Cards that are swiped one at a time, while the next one peeks in. */
export function CarouselCards({ properties = {}, meta, testID = 'carousel-cards' }: CarouselCardsProps) {
  // The slides are prepared before layout because their number decides the width.
  const slides = slidesOf(properties.cards, {
    meta,
    id: 'carousel-card',
    event: AnalyticsEvents.TAP_CAROUSEL_BANNER,
  })
  // With several slides 1.1 fit the width, so a tenth of the next one shows; a single slide fills
  // it. The index serves as key when a slide has no ID.
  return (
    <CarouselArea
      title={properties.title}
      accessibility={{ testID }}
      itemsToShow={slides.length > 1 ? 1.1 : 1}
    >
      {slides.map((slide, i) => (
        <CardImageCaption key={slide.id ?? i} properties={slide} />
      ))}
    </CarouselArea>
  )
}
