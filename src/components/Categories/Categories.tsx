/*
 * Lists categories under an optional heading, with a loader around the list and optional pull to
 * refresh. Each category becomes a row that picks its own icon and hands its id back through
 * onSelectCategory. The parent owns the data and both busy flags.
 */
import { FlatList, StyleSheet } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { OverlayLoader } from '../Overlay/OverlayLoader'
import { RefreshControl } from '../RefreshControl/RefreshControl'
import { TableHeading } from '../TableHeading/TableHeading'
import { CategoryItem } from './CategoryItem'

/**
 * The id is also the list key, so it must be unique. The icon depends on nodeType first and on the
 * icon key second.
 */
type Category = { id: string; title?: string | null; icon?: string | null; nodeType?: string | null }

type CategoriesProps = {
  categories?: readonly Category[]
  title?: string
  loading?: boolean
  isRefreshing?: boolean
  /** Enables pull to refresh. */
  onRefresh?: () => void
  onSelectCategory?: (id: string) => void
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 0, paddingHorizontal: SPACING_OUTSIDE },
})

export function Categories(props: CategoriesProps) {
  const { categories, title, loading = false, isRefreshing = false, onRefresh, onSelectCategory } = props
  // The heading stands outside the list, so it does not scroll with the rows. A null title reaches
  // its row as empty text.
  return (
    <>
      {!!title && <TableHeading title={title} />}
      <OverlayLoader loading={loading} overlayLoaderTestId="categories-list-overlay-loader">
        <FlatList
          testID="categories-list"
          data={categories}
          keyExtractor={({ id }) => id}
          contentContainerStyle={styles.list}
          refreshControl={
            onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={() => onRefresh()} />
          }
          renderItem={({ item: { id, title: text, icon, nodeType } }) => (
            <CategoryItem
              id={id}
              icon={icon}
              nodeType={nodeType}
              text={text ?? ''}
              onPress={onSelectCategory}
            />
          )}
        />
      </OverlayLoader>
    </>
  )
}
