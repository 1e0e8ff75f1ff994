/*
 * Shows the products whose ids are in the wish list, as one grid filled by a single query.
 * `Favourites` reads the ids and mounts either the empty message or `FavouriteProducts`, so an
 * empty list sends no query. A change to the ids gives the query new variables, and the grid is
 * fed from the earlier answer until the next one arrives.
 */
import { useEffect, useRef } from 'react'
import { useGetFavouriteProductsQuery } from '@/backend/documents/GetFavouriteProducts.generated'
import { NoResults } from '@/components/NoResults/NoResults'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { AccountStackScreens } from '@/navigation/service/routes'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { say } from '@/platform/screenReader'
import { openProductFrom } from '@/products/openProductFrom'
import { translateTemplate } from '@/regional/translation'
import { ProductGrid } from '@/smart-components/Listing/ProductGrid'
import { present } from '@/utils/present'
import { useWishList } from '@/wish-list/wishListState'
import { FavouritesEmptyIcon } from './FavouritesEmptyIcon'

const listId = 'favourites'
const open = openProductFrom(listId, 'Favourites', { within: AccountStackScreens.BROWSE })

const NoFavourites = () => (
  <NoResults
    noResultsTestId="favourites-no-results"
    Icon={FavouritesEmptyIcon}
    title={translateTemplate`No items in your favourites`}
    text={translateTemplate`Tap the heart icon on a product to add it to your favourites`}
  />
)

function FavouriteProducts({ skuIds }: { skuIds: string[] }) {
  const { data, previousData, loading, error, refetch } = useGetFavouriteProductsQuery({
    variables: { input: { config: 'plp-mobile', skuIds }, pageSize: 100, pageNumber: 1 },
    fetchPolicy: 'no-cache',
  })
  // Removing a favourite starts a new query. The previous list stays while that loads, and if it fails.
  const answer = (data ?? previousData)?.searchResults
  // A finished load without an answer counts as failed even if `error` is not set. If an earlier
  // list is at hand, the failure only marks the grid's next page as 'failed'. Without one, the
  // overlay shows its error instead of the grid.
  const hasFailed = !loading && (!answer || Boolean(error))
  const readAgain = () => void refetch()

  return (
    <OverlayStatus
      loading={loading && !answer}
      hasFailed={hasFailed && !answer}
      onRetry={refetch}
      errorTestId="favourites-error"
      loaderTestId="favourites-overlay-loader"
    >
      <ProductGrid
        testID="favourites-list"
        listId={listId}
        products={present(answer?.products)}
        nextPage={hasFailed ? 'failed' : 'idle'}
        // There is only one page, so this just retries after a failure.
        onLoadMore={() => hasFailed && readAgain()}
        isRefreshing={loading && Boolean(answer)}
        onRefresh={readAgain}
        onSelectItem={open}
        empty={answer && !loading ? <NoFavourites /> : undefined}
      />
    </OverlayStatus>
  )
}

/** Lists the products on the device's wish list, regardless of who is signed in. */
export function Favourites() {
  const { wishList } = useWishList()
  const isEmpty = !wishList.length
  // Starts with the state at mount, so opening the page with no favourites announces nothing.
  // Going from one product to none is announced, while staying at none is not.
  const wasEmpty = useRef(isEmpty)
  const isOpen = useFocusCheck()
  useEffect(() => {
    // Removing the last product leaves nothing that screen readers could read on.
    if (isEmpty && !wasEmpty.current && isOpen()) say(translateTemplate`No items in your favourites`)
    // The effect has no dependencies and runs after each render, so this must come after the
    // comparison above, which needs the previous render's value.
    wasEmpty.current = isEmpty
  })
  return (
    <Screen analyticsName="Favourites" screenTestId="favourites-screen">
      {isEmpty ? <NoFavourites /> : <FavouriteProducts skuIds={wishList} />}
    </Screen>
  )
}
