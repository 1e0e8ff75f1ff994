import { memo, type ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { ListLoadingIndicator } from '@/components/ListLoadingIndicator/ListLoadingIndicator'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Retry } from '@/components/Retry/Retry'
import { translateTemplate } from '@/regional/translation'
import { ListingItem, type ListingItemProps } from '@/smart-components/Listing/ListingItem'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { PAGE_SIZE } from '@/utils/pageSize'
import { useScreenReaderContext } from '@/utils/screenReader'
import type { ListedProduct } from '../productList'
import type { useProductList } from '../useProductList'

type OnSelect = (product: ListedProduct, index: number) => void

type ProductGridProps = Pick<ReturnType<typeof useProductList>, 'nextPage' | 'isRefreshing'> & {
  products: ListedProduct[]
  /** Another list begins at its top. */
  listId: string
  onLoadMore: () => void
  onRefresh: () => void
  onSelectItem: OnSelect
  header?: ReactElement
  /** In place of products. */
  empty?: ReactElement | null
}

type CellProps = Pick<ListingItemProps, 'itemSize' | 'isNotifyEnabled' | 'isSocialProofProductsEnabled'> & {
  product: ListedProduct
  index: number
  columns: number
  onSelect: OnSelect
}

const styles = StyleSheet.create({
  // A margin, as it gets negative on wide windows, where the gutter is wider.
  row: { marginHorizontal: SPACING_OUTSIDE - SPACING_GUTTER / 2 },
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

/** The products of a listing, side by side; one below the other for who hears them. */
export function ProductGrid(props: ProductGridProps) {
  const { nextPage, onLoadMore } = props
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const isSocialProofProductsEnabled = useFeatureEnabled(DecisionKeys.PLP_SOCIAL_PROOF_ENABLED)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  const columnsInView = useViewportContext().deviceViewport === DeviceViewport.SMALL ? 2 : 3
  const columns = isScreenReaderEnabled ? 1 : columnsInView
  const itemSize = useItemWidth(columnsInView)
  return (
    <FlatList
      key={`${props.listId}-${columns}`}
      testID="listing-list"
      data={props.products}
      numColumns={columns}
      keyExtractor={({ product, id }, index) => `${product?.id ?? id}-${index}`}
      renderItem={({ item, index }) => (
        <Cell
          product={item}
          index={index}
          columns={columns}
          // Side by side each fills its column.
          itemSize={columns === 1 ? itemSize : undefined}
          isNotifyEnabled={isNotifyEnabled}
          isSocialProofProductsEnabled={isSocialProofProductsEnabled}
          onSelect={props.onSelectItem}
        />
      )}
      columnWrapperStyle={columns > 1 && styles.row}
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
      ListFooterComponent={
        nextPage === 'failed' ? (
          <Retry message={translateTemplate`Something went wrong`} onRetryPressed={onLoadMore} />
        ) : (
          <ListLoadingIndicator loading={nextPage === 'loading'} />
        )
      }
    />
  )
}
