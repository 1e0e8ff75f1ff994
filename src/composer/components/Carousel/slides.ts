import { analyticsEvent } from '@/composer/components/analytics'
import { generateTestId } from '@/composer/generateTestId'
import { placeInList } from '@/composer/placeInList'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import type { CardImageCaptionProperties } from '@/composer/widgets/CardImageCaption/CardImageCaption'

export type Slide = CardImageCaptionProperties & { id?: string }

type Carousel = Partial<Pick<WidgetProps, 'meta'>> & {
  /** What test ids of its slides have in common. */
  id: string
  /** Told when a slide is pressed. */
  event: string
}

/** The cards of a layout's carousel, each with its place in what it says and reports. */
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
