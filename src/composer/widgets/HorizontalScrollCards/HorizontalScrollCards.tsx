/*
 * Renders a titled, horizontally scrolling list in which all the cards are of one kind. The
 * layout's type picks an entry from a table, and that entry supplies the card component, the
 * analytics event and the base of the test ids. Each item is then passed to that component along
 * with values derived from its position.
 */
import { AnalyticsEvents, analyticsEvent } from '@/composer/components/analytics'
import { HorizontalScrollArea } from '@/composer/components/Scrollable/HorizontalScrollArea/HorizontalScrollArea'
import { generateTestId } from '@/composer/generateTestId'
import { ownEntry } from '@/composer/ownEntry'
import { placeInList } from '@/composer/placeInList'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import { BrandCard } from './BrandCard'
import type { CardItem } from './cardItem'
import { CategoryIconCard } from './CategoryIconCard'
import { ImageCard } from './ImageCard'

/**
 * The id serves twice: 'brand-card' gives the list 'horizontal-scroll-brand-cards' and its first
 * card 'brand-card-0'.
 */
const kinds = {
  BrandCards: { Card: BrandCard, event: AnalyticsEvents.TAP_TOP_BRAND, id: 'brand-card' },
  CategoryIconCards: {
    Card: CategoryIconCard,
    event: AnalyticsEvents.TAP_TOP_CATEGORY,
    id: 'category-icon-card',
  },
  ImageCards: { Card: ImageCard, event: AnalyticsEvents.TAP_NAV_CAROUSEL_BANNER, id: 'image-card' },
}

type HorizontalScrollCardsProps = Partial<
  Pick<
    WidgetProps<{
      /**
       * Derived from the table, so a kind added there is accepted here as well.
       */
      type: keyof typeof kinds
      title: string
      items: CardItem[]
    }>,
    'meta' | 'properties'
  >
> & { itemsToShow?: number; spacing?: number }

/** Cards of one kind side by side, below their title. */
export function HorizontalScrollCards({
  properties,
  meta,
  itemsToShow,
  spacing,
}: HorizontalScrollCardsProps) {
  const { type, title } = properties ?? {}
  const items = recordsOf(properties?.items)
  const kind = ownEntry<(typeof kinds)[keyof typeof kinds]>(kinds, type)
  // An unknown or missing type has no card to draw with, and an empty list would leave a title
  // above nothing.
  if (!kind || !items.length) return null
  const { Card, event, id } = kind
  // The item is spread last, so fields of its own replace the derived ones. That is how an item
  // keeps its own test id. The position counts from 1 in the hint and the event.
  return (
    <HorizontalScrollArea
      title={title}
      data={items}
      itemsToShow={itemsToShow}
      spacing={spacing}
      testID={generateTestId({ id: `horizontal-scroll-${id}s`, descriptiveId: meta?.layoutName })}
      renderItem={({ item, index }) => (
        <Card
          accessibility={{
            hint: placeInList(item.accessibility?.hint, index + 1, items.length),
            testID: generateTestId({ id, index }),
          }}
          analytics={analyticsEvent({ name: event, meta, params: { index: String(index + 1) } })}
          {...item}
        />
      )}
    />
  )
}
