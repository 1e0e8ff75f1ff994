import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { GhostLoaderCompactHorizontalProductList } from '@/components/GhostLoader/GhostLoaderCompactHorizontalProductList'
import { GhostLoaderHorizontalProductList } from '@/components/GhostLoader/GhostLoaderHorizontalProductList'
import { HorizontalScrollList } from '@/components/HorizontalScrollList/HorizontalScrollList'
import { ImageWaitContext } from '@/components/Image/ImageWaitContext'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '@/components/Text/Text'
import { useWindowSize } from '@/platform/size'
import type { Product } from '@/products/products'
import { columnsAcross } from '@/theme/columnsAcross'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useItemWidth } from '@/theme/useItemWidth'
import { CompactListingItem } from '../../Listing/CompactListingItem'
import { ListingItem, type ListingItemProps } from '../../Listing/ListingItem'

/** The props that are passed to every tile. */
type TileProps = Pick<
  ListingItemProps,
  'onQuickAdd' | 'buttonType' | 'showQuickAddButton' | 'listId' | 'listName'
>

export type HorizontalProductListProps = TileProps & {
  /** Null entries are skipped, but still count for the indexes of the others. */
  products: readonly (Product | null)[]
  loading?: boolean
  sectionTitle?: string
  onSelectItem?: (productId: string, index: number) => void
  /** How many tiles are in view at once on a phone; 2.3 lets the third one peek in. */
  itemsToShow?: number
  /** Low cards in place of full tiles. */
  compact?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: SPACING_OUTSIDE },
  item: { flexGrow: 1 },
  // The padding keeps the scroll view from clipping the shadows.
  shadows: { paddingVertical: Spacing.XS },
})

type PlacedTileProps = Omit<ListingItemProps, 'onPress' | 'index'> & {
  product: Product
  index: number
  compact: boolean
  select(productId: string, index: number): void
}

/** Tiles are memoised, so the press handler has to keep its identity. */
function PlacedTile({ compact, select, ...tile }: PlacedTileProps) {
  const { product, index } = tile
  const press = () => select(product.id ?? '', index)
  return compact ? (
    <CompactListingItem {...tile} onPress={press} />
  ) : (
    <ListingItem {...tile} onPress={press} showWishListButton={false} />
  )
}

/** Returns stable handlers. The parent passes new ones on each render, which would re-render every tile. */
function useSteadyHandlers({
  onSelectItem,
  onQuickAdd,
}: Pick<HorizontalProductListProps, 'onSelectItem' | 'onQuickAdd'>) {
  const latest = useRef({ onSelectItem, onQuickAdd })
  useEffect(() => {
    latest.current = { onSelectItem, onQuickAdd }
  })
  const [handlers] = useState(() => ({
    select: (productId: string, index: number) => latest.current.onSelectItem?.(productId, index),
    onQuickAdd: (product: Product, index: number) => latest.current.onQuickAdd?.(product, index),
  }))
  return handlers
}

/** Products side by side below their title. */
export function HorizontalProductList({
  products,
  loading = false,
  sectionTitle,
  onSelectItem,
  itemsToShow = 2.3,
  compact = false,
  containerStyle,
  onQuickAdd,
  ...tile
}: HorizontalProductListProps) {
  const handlers = useSteadyHandlers({ onSelectItem, onQuickAdd })
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const columns = columnsAcross(useWindowSize(), itemsToShow)
  const width = useItemWidth(columns)
  // Phones would load all pictures at once, and most shoppers never move the row. Until then, the pictures in view and those
  // that a first swipe brings are enough.
  const [isMoved, setMoved] = useState(false)
  const tileIndexes = [...products.keys()].filter((index) => products[index])
  const lastToLoad = isMoved ? Infinity : (tileIndexes[Math.ceil(2 * columns)] ?? Infinity)
  if (!loading && !products.length) return null
  return (
    <OverlayGhostLoader
      loading={loading}
      GhostLoaderComponent={
        compact ? <GhostLoaderCompactHorizontalProductList /> : <GhostLoaderHorizontalProductList />
      }
    >
      <View testID="product-list" style={containerStyle}>
        {!!sectionTitle && (
          <Text
            fontStyle={FontStyle.HEADING_TWO}
            accessibilityRole="header"
            textTestId="product-section-title"
            style={styles.title}
          >
            {sectionTitle}
          </Text>
        )}
        <HorizontalScrollList
          spacing={Spacing.M}
          style={compact && styles.shadows}
          onScroll={isMoved ? undefined : () => setMoved(true)}
        >
          {products.map(
            (product, index) =>
              product && (
                <ErrorBoundary key={product.id ?? index}>
                  <ImageWaitContext value={index > lastToLoad}>
                    <View style={[styles.item, { width }]}>
                      <PlacedTile
                        {...tile}
                        {...handlers}
                        product={product}
                        index={index}
                        isNotifyEnabled={isNotifyEnabled}
                        compact={compact}
                        itemSize={compact ? undefined : width}
                      />
                    </View>
                  </ImageWaitContext>
                </ErrorBoundary>
              ),
          )}
        </HorizontalScrollList>
      </View>
    </OverlayGhostLoader>
  )
}
