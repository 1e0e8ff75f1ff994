import { memo } from 'react'
import { AnalyticsEvents, handleAnalyticsEvent } from '@/composer/components/analytics'
import { textOf } from '@/composer/pressOf'
import { useWindowSize } from '@/platform/size'
import { columnsAcross } from '@/theme/columnsAcross'
import { HorizontalScrollArea } from '../../Scrollable/HorizontalScrollArea/HorizontalScrollArea'
import { ProductCard } from '../ProductCard/ProductCard'
import { PRODUCT_CAROUSEL_ITEMS_TO_SHOW, type ProductTile } from '../productTile'
import { productLink, type ListName } from './productLink'

/** `reportedAs` is the list's name in add-to-basket analytics. */
type List = ListName & { reportedAs: string }

type TileProps = { tile: ProductTile; index: number; list: List; accessibilityHint?: string }

type ProductListProps = {
  title?: string
  tiles: ProductTile[]
  list: List
  /** Returns a product's accessibility hint. The index starts at 0. */
  hintOf?: (tile: ProductTile, index: number) => string
  testID: string
}

const reportAdd = ({ tile, index, list }: TileProps, quantity: number) =>
  handleAnalyticsEvent({
    eventName: AnalyticsEvents.BASKET_ADD_TO_CART_CUSTOM,
    eventParams: {
      item_list_name: list.reportedAs,
      price: tile.actualPrice ?? tile.oldPrice ?? '',
      item_name: tile.name ?? '',
      item_id: tile.id ?? '',
      item_brand: '',
      item_list_index: index,
      item_variant: '',
      quantity,
    },
  })

// Memoised, because the list re-renders its rows on every scroll step.
const Tile = memo(function Tile(props: TileProps) {
  const { tile, index, list, accessibilityHint } = props
  return (
    <ProductCard
      {...tile}
      image={{ src: textOf(tile.images?.[0]) ?? '' }}
      rating={Number(tile.rating100)}
      reviewsCount={Number(tile.reviewsCount)}
      link={productLink(tile, list, index)}
      onAddToBasket={(_, qty) => reportAdd(props, qty)}
      accessibilityHint={accessibilityHint}
    />
  )
})

/** Products side by side below their title. */
export function ProductList({ title, tiles, list, hintOf, testID }: ProductListProps) {
  const window = useWindowSize()
  return (
    <HorizontalScrollArea
      title={title}
      testID={testID}
      itemsToShow={columnsAcross(window, PRODUCT_CAROUSEL_ITEMS_TO_SHOW)}
      data={tiles}
      // The sizes of one product share its id, so the key includes the SKU.
      keyExtractor={({ id, skuId }) => `${id}-${skuId}`}
      renderItem={({ item, index }) => (
        <Tile tile={item} index={index} list={list} accessibilityHint={hintOf?.(item, index)} />
      )}
    />
  )
}
