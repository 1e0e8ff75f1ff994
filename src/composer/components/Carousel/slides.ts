import { analyticsEvent } from '@/composer/components/analytics'
import { generateTestId } from '@/composer/generateTestId'
import { placeInList } from '@/composer/placeInList'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import type { CardImageCaptionProperties } from '@/composer/widgets/CardImageCaption/CardImageCaption'

export type Slide = CardImageCaptionProperties & { id?: string }

type Carousel = Partial<Pick<WidgetProps, 'meta'>> & {
  /** The common part of the slides' test ids. */
  id: string
  /** The analytics event that is tracked when a slide is pressed. */
  event: string
}

/** Turns the cards of a layout's carousel into slides, adding each one's position to its texts and analytics. */
export const slidesOf = (cards: Slide[] | undefined, { meta, id, event }: Carousel): Slide[] =>
  recordsOf(cards).map((card, index, { length }) => ({
    ...card,
    accessibility: {
      label: card.accessibility?.label,
      hint: placeInList(card.accessibility?.hint, index + 1, length),
      testID: generateTestId({ id, descriptiveId: card.accessibility?.testID, index }),
    },
    analytics: analyticsEvent({
      name: event,
      meta,
      params: { link: card.link, index: String(index + 1) },
    }),
  }))
