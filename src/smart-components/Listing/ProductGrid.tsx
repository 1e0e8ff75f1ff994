import { memo, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { NextPage } from '@/components/ListLoadingIndicator/NextPage'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import type { Product } from '@/products/products'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { PAGE_SIZE } from '@/utils/pageSize'
import type { NextPageState } from '@/utils/pagedList'
import { useScreenReaderContext } from '@/utils/screenReader'
import { ListingItem, type ListingItemProps } from './ListingItem'

type ProductGridProps<P extends Product> = {
  products: P[]
  /** Another list begins at its top. */
  listId: string
  testID?: string
  nextPage: NextPageState
  isRefreshing: boolean
  /** Also for another try. */
  onLoadMore: () => void
  onRefresh: () => void
  onSelectItem(product: P, index: number): void
  /** Tells how often the products were bought. */
  hasSocialProof?: boolean
  header?: ReactElement
  /** In place of products. */
  empty?: ReactElement | null
}

type CellProps = Pick<ListingItemProps, 'itemSize' | 'isNotifyEnabled' | 'isSocialProofProductsEnabled'> & {
  product: Product
  index: number
  columns: number
  onSelect(product: Product, index: number): void
}

const styles = StyleSheet.create({
  // A margin, as it gets negative on wide windows, where the gutter is wider.
  row: { flexDirection: 'row', marginHorizontal: SPACING_OUTSIDE - SPACING_GUTTER / 2 },
  cell: { paddingHorizontal: SPACING_GUTTER / 2, paddingBottom: 2 * SPACING_GUTTER },
  alone: { paddingHorizontal: SPACING_OUTSIDE },
})

/** By hand: the list draws all its cells anew whenever it mounts another few. */
const Cell = memo(function Cell({ product, index, columns, onSelect, ...tile }: CellProps) {
  return (
    <View style={[styles.cell, columns === 1 && styles.alone, { width: `${100 / columns}%` }]}>
      <ListingItem
        {...tile}
        product={product}
        index={index}
        // Those that are seen first when a page has come.
        priorityImage={index % PAGE_SIZE <= 3}
        onPress={() => onSelect(product, index)}
      />
    </View>
  )
})

/** By hand, as the list itself could not change its columns: a phone that is turned would lose its place. */
function rowsOf<P>(products: P[], columns: number): P[][] {
  const count = Math.ceil(products.length / columns)
  return Array.from({ length: count }, (_, row) => products.slice(row * columns, (row + 1) * columns))
}

/** Products side by side; one below the other for who hears them. */
export function ProductGrid<P extends Product>(props: ProductGridProps<P>) {
  const { nextPage, onLoadMore } = props
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  const columnsInView = useViewportContext().deviceViewport === DeviceViewport.SMALL ? 2 : 3
  const columns = isScreenReaderEnabled ? 1 : columnsInView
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
            // Side by side each fills its column.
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
      // One screen above and one below what is in view: more would be felt while scrolling.
      windowSize={3}
      initialNumToRender={2}
      // Few rows at a time, so that no frame waits for many.
      maxToRenderPerBatch={2}
      onEndReachedThreshold={0.5}
      onEndReached={() => nextPage === 'idle' && onLoadMore()}
      refreshControl={<RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} />}
      ListHeaderComponent={props.header}
      ListEmptyComponent={props.empty}
      ListFooterComponent={<NextPage state={nextPage} onRetry={onLoadMore} />}
    />
  )
}
