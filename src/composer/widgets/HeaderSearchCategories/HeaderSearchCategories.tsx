/*
 * Puts a horizontal row of category chips below the search header by passing the list as its
 * children. The layout's categories are normalised once, and that one list supplies the chips, the
 * count they announce and the decision about the header's padding. Each chip is a card link that
 * carries its own hint and analytics event.
 */
import { AnalyticsEvents, analyticsEvent } from '@/composer/components/analytics'
import { FlatListHorizontal } from '@/composer/components/Scrollable/FlatListHorizontal/FlatListHorizontal'
import { generateTestId } from '@/composer/generateTestId'
import { placeInList } from '@/composer/placeInList'
import type { PressProperties } from '@/composer/pressOf'
import { recordsOf } from '@/composer/recordsOf'
import { cardPaddingsPresets } from '@/composer/style/presets'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { CardLink } from '../CardLink/CardLink'
import { HeaderSearch, type HeaderSearchProperties } from '../HeaderSearch/HeaderSearch'
import { TextWidget } from '../Text/TextWidget'

type Category = Pick<PressProperties, 'link' | 'accessibility'> & {
  id?: string
  text?: string
  isPromotion?: boolean
}

type HeaderSearchCategoriesProps = Partial<
  Pick<
    WidgetProps<{ headerSearch: HeaderSearchProperties; categories: Category[] }>,
    'properties' | 'translations' | 'meta' | 'testID'
  >
>

/**
 * For 'Vitamins' the English hint is 'Opens Vitamins category'. It serves only when the category
 * brings no hint of its own.
 */
const opens = (category: string | undefined) => translateTemplate`Opens ${category} category`

type ChipProps = {
  category: Category
  index: number
  count: number
  meta: HeaderSearchCategoriesProps['meta']
}

function Chip({ category, index, count, meta }: ChipProps) {
  const { text, link, isPromotion, accessibility } = category
  // Promotions have white text on a coloured card. The colour is a hook's result, so it is read
  // before the chip can return early.
  const color = useColour(isPromotion ? Colours.WHITE : Colours.INTERACTIVE)
  // A chip without text would be an empty card, and its hint would have no name to give.
  if (!text) return null
  // A promotion looks the same in both colour schemes. Other chips pass undefined and leave the
  // background to the card.
  const background = isPromotion ? { light: Colours.POMEGRANATE, dark: Colours.POMEGRANATE } : undefined
  // People and reports count from 1, so the chip at index 0 is announced as the first of count and
  // tracked with index '1'. The test id is made from the index that starts at 0.
  return (
    <CardLink
      properties={{
        link,
        background,
        shadowLevel: 1,
        paddings: cardPaddingsPresets,
        accessibility: {
          label: accessibility?.label,
          hint: placeInList(accessibility?.hint ?? opens(text), index + 1, count),
        },
        analytics: analyticsEvent({
          name: AnalyticsEvents.TAP_TOP_CATEGORY,
          meta,
          params: { link, index: String(index + 1) },
        }),
      }}
    >
      <TextWidget
        properties={{
          text,
          size: 'button',
          accessibility: { testID: generateTestId({ id: 'header-search-category', index }) },
        }}
        style={{ color }}
      />
    </CardLink>
  )
}

/** A header with the search field and, below it, shortcuts to categories of the shop. */
export function HeaderSearchCategories({
  properties,
  translations,
  meta,
  testID = 'header-search-categoires',
}: HeaderSearchCategoriesProps) {
  // The row, its count and the padding below all depend on this one list, so they cannot disagree.
  const categories = recordsOf(properties?.categories)
  // The spread yields an object even when the layout has no headerSearch. That matters because
  // HeaderSearch renders nothing without properties. With chips below, the bar drops its bottom
  // padding; with none, the style is false, which React Native ignores.
  return (
    <HeaderSearch
      testID={testID}
      properties={{ ...properties?.headerSearch }}
      translations={translations}
      headerStyle={categories.length > 0 && { paddingBottom: 0 }}
    >
      <FlatListHorizontal
        data={categories}
        renderItem={({ item, index }) => (
          <Chip category={item} index={index} count={categories.length} meta={meta} />
        )}
      />
    </HeaderSearch>
  )
}
