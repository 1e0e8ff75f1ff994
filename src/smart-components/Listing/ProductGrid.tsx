import { memo, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { NextPage } from '@/components/ListLoadingIndicator/NextPage'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import type { Product } from '@/products/products'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { useIsCramped } from '@/theme/useIsCramped'
import { useItemWidth } from '@/theme/useItemWidth'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { PAGE_SIZE } from '@/utils/pageSize'
import type { NextPageState } from '@/utils/pagedList'
import { useScreenReaderContext } from '@/utils/screenReader'
import { ListingItem, type ListingItemProps } from './ListingItem'

type ProductGridProps<P extends Product> = {
  products: P[]
  /** The grid starts at the top again when this id changes. */
  listId: string
  testID?: string
  nextPage: NextPageState
  isRefreshing: boolean
  /** Also called to retry a page that failed. */
  onLoadMore: () => void
  onRefresh: () => void
  onSelectItem(product: P, index: number): void
  /** Shows how often the products were bought. */
  hasSocialProof?: boolean
  header?: ReactElement
  /** Shown when there are no products. */
  empty?: ReactElement
}

type CellProps = Pick<ListingItemProps, 'itemSize' | 'isNotifyEnabled' | 'isSocialProofProductsEnabled'> & {
  product: Product
  index: number
  columns: number
  onSelect(product: Product, index: number): void
}

const styles = StyleSheet.create({
  // This is a margin rather than padding, because it is negative in wide windows, where the gutter is wider.
  row: { flexDirection: 'row', marginHorizontal: SPACING_OUTSIDE - SPACING_GUTTER / 2 },
  cell: { paddingHorizontal: SPACING_GUTTER / 2, paddingBottom: 2 * SPACING_GUTTER },
  alone: { paddingHorizontal: SPACING_OUTSIDE },
})

/** Memoised by hand, because the list re-renders all of its cells whenever it mounts another batch. */
const Cell = memo(function Cell({ product, index, columns, onSelect, ...tile }: CellProps) {
  return (
    <View style={[styles.cell, columns === 1 && styles.alone, { width: `${100 / columns}%` }]}>
      <ListingItem
        {...tile}
        product={product}
        index={index}
        // The first products of each page are seen first, so their pictures load first.
        priorityImage={index % PAGE_SIZE <= 3}
        onPress={() => onSelect(product, index)}
      />
    </View>
  )
})

/** Groups products into rows. The list cannot change `numColumns` without losing its scroll position on rotation. */
function rowsOf<P>(products: P[], columns: number): P[][] {
  const count = Math.ceil(products.length / columns)
  return Array.from({ length: count }, (_, row) => products.slice(row * columns, (row + 1) * columns))
}

/** Shows products in a grid, or in a single column when a screen reader is on or the text is too large for two. */
export function ProductGrid<P extends Product>(props: ProductGridProps<P>) {
  const { nextPage, onLoadMore } = props
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  const columnsInView = useViewportContext().deviceViewport === DeviceViewport.SMALL ? 2 : 3
  const isCramped = useIsCramped()
  const columns = isScreenReaderEnabled || isCramped ? 1 : columnsInView
  const itemSize = useItemWidth(columnsInView)
  const drawRow = (row: P[], rowIndex: number) => (
    <View style={columns > 1 && styles.row}>
      {row.map((item, place) => {
        const index = rowIndex * columns + place
        return (
          <Cell
            key={`${item.product?.id ?? item.id}-${index}`}
            product={item}
            index={index}
            columns={columns}
            // With several columns, each tile fills its column.
            itemSize={columns === 1 ? itemSize : undefined}
            isNotifyEnabled={isNotifyEnabled}
            isSocialProofProductsEnabled={props.hasSocialProof}
            onSelect={props.onSelectItem}
          />
        )
      })}
    </View>
  )
  return (
    <FlatList
      key={props.listId}
      testID={props.testID}
      data={rowsOf(props.products, columns)}
      keyExtractor={(_, index) => `${index}`}
      renderItem={({ item, index }) => drawRow(item, index)}
      // One and a half screens are rendered above the viewport and below it. The list ends there until more is rendered, so
      // with less a strong swipe would stop dead. With more, scrolling would stutter. `npm run measure` watches both.
      windowSize={4}
      initialNumToRender={2}
      maxToRenderPerBatch={4}
      onEndReachedThreshold={0.5}
      onEndReached={() => nextPage === 'idle' && onLoadMore()}
      refreshControl={<RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} />}
      ListHeaderComponent={props.header}
      ListEmptyComponent={props.empty}
      ListFooterComponent={<NextPage state={nextPage} onRetry={onLoadMore} />}
    />
  )
}
