/*
 * Draws one suggestion in three designs that take the same props, so that the list can choose one
 * and render it without knowing which. Each design makes its icon and hands it to Row, which adds
 * the touch area, the accessibility texts and the name. Row also decides between the icon and a
 * product's picture, so products look the same in all three designs.
 */
import type { ReactNode } from 'react'
import { SuggestionType } from '@/backend/generated'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { unbroken } from '@/utils/text'
import { AssetText } from '../AssetText/AssetText'
import { ArticleIcon } from '../icons/ArticleIcon'
import { BrandTagIcon } from '../icons/BrandTagIcon'
import { CategoryGridIcon } from '../icons/CategoryGridIcon'
import { ChevronRightIcon } from '../icons/ChevronRightIcon'
import { SearchIcon } from '../icons/SearchIcon'
import { Image } from '../Image/Image'
import { getImageSet } from '../Image/imageSource'
import { Touchable } from '../Touchable/Touchable'

type Field = string | null

export type SearchSuggestionsItemProps = {
  name?: Field
  type?: Field
  /** Only products have images. */
  images?: ({ address?: Field } | null)[] | null
  onPress?: () => void
  /**
   * The start of the test ids of all parts. With "search-suggestions-brand-item", the touch area
   * becomes "search-suggestions-brand-item-touchable". The list gives all its rows the same value,
   * so a test finds several matches when there are several rows.
   */
  searchSuggestionsItemTestId: string
}

const picture = { width: 26, height: 26 }
/**
 * A transform moves the category icon by one unit right and down without changing the layout
 * around it.
 */
const nudged = { transform: [{ translateX: 1 }, { translateY: 1 }] }
/**
 * The frame is hidden by giving the border the colour of the background. Nothing here changes a
 * size, so the row keeps its measurements.
 */
const sheet = createStyles({
  frameless: { backgroundColor: Colours.BACKGROUND, borderColor: Colours.BACKGROUND },
})

/**
 * Trimming removes the space that a missing type leaves: no type and the name Rose give "Rose".
 * The name must be set, which the list ensures by skipping suggestions without one.
 */
const labelOf = ({ type, name }: SearchSuggestionsItemProps) => `${type ?? ''} ${name}`.trim()
const hintOf = ({ type, name }: SearchSuggestionsItemProps) =>
  translateTemplate`Opens the ${type ?? ''} ${name}`

type RowProps = SearchSuggestionsItemProps & { icon: ReactNode; isFrameless?: boolean; isIconRight?: boolean }

/** The row that all designs share. Products show their picture, and other kinds show the design's icon. */
function Row({ icon, isFrameless, isIconRight, ...suggestion }: RowProps) {
  // The rest object holds the suggestion without the design's own settings, in the shape that
  // labelOf and hintOf take.
  const { name, type, images, onPress, searchSuggestionsItemTestId: id } = suggestion
  const styles = useStyles(sheet)
  // The picture, the side of the icon and the frame all depend on this. For a product, the icon,
  // isFrameless and isIconRight have no effect.
  const isProduct = type === SuggestionType.Product
  // The handler is wrapped, so that it gets no press event and a missing one does nothing. A null
  // name becomes an empty text, and null images become an empty list.
  return (
    <Touchable
      touchableTestId={`${id}-touchable`}
      activeOpacity={1}
      accessibilityRole="button"
      accessibilityLabel={labelOf(suggestion)}
      accessibilityHint={hintOf(suggestion)}
      onPress={() => onPress?.()}
    >
      <AssetText
        assetTextTestId={`${id}-content`}
        text={unbroken(name ?? '')}
        iconRight={isIconRight && !isProduct}
        containerStyle={isFrameless && !isProduct && styles.frameless}
        asset={
          isProduct ? (
            <Image
              imageTestID={`${id}-image`}
              source={getImageSet(images ?? [])}
              accessibilityIgnoresInvertColors
              style={picture}
            />
          ) : (
            icon
          )
        }
      />
    </Touchable>
  )
}

/** The control design: an icon for each kind. */
export function SearchSuggestionsItem(props: SearchSuggestionsItemProps) {
  const { type, searchSuggestionsItemTestId: id } = props
  const color = useColour(Colours.INTERACTIVE)
  // The brand icon is also the fallback for a missing or unknown type. A product gets it here too,
  // but Row shows the picture instead.
  const icon =
    type === SuggestionType.Category ? (
      <CategoryGridIcon svgTestID={`${id}-category-icon`} size={23} color={color} style={nudged} />
    ) : type === SuggestionType.Content ? (
      <ArticleIcon svgTestID={`${id}-content-icon`} size={20} color={color} filled strokeWidth={0} />
    ) : (
      <BrandTagIcon svgTestID={`${id}-brand-icon`} size={20} color={color} />
    )
  return <Row {...props} icon={icon} />
}

/** A magnifier for all but products. */
export function SearchSuggestionsItemVariation1(props: SearchSuggestionsItemProps) {
  const id = `${props.searchSuggestionsItemTestId}-category-icon-variant-1`
  // The props are spread first, so that the icon and the frame set here win. The grey is fixed and
  // does not go through useColour as the other designs' colours do.
  return (
    <Row {...props} isFrameless icon={<SearchIcon svgTestID={id} size={20} color={Colours.LIGHT_GREY} />} />
  )
}

/** A chevron at the end of all but products. */
export function SearchSuggestionsItemVariation2(props: SearchSuggestionsItemProps) {
  const id = `${props.searchSuggestionsItemTestId}-category-icon-variant-2`
  const color = useColour(Colours.INTERACTIVE)
  // Row passes isIconRight on for all kinds but products, whose picture keeps its usual side.
  return (
    <Row
      {...props}
      isFrameless
      isIconRight
      icon={<ChevronRightIcon svgTestID={id} size={24} color={color} />}
    />
  )
}
