/*
 * Turns the route's params into a paged product list and draws it with its title, sort, filters,
 * banner and empty state. The list object holds the state and takes the commands, while the page
 * reads that state through usePagedList and hands callbacks down to the controls and the grid. A
 * choice of sort or filters goes up to list.choose, and its answer comes back as a new result with
 * new products. Separately fetched content supplies the category cards and the suggestions for an
 * empty list.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { trackSort, trackTapCategoryCard, trackViewPLPList } from '@/analytics/tracking/browse'
import { CategoryCardsSection } from '@/components/CategoryCards/CategoryCardsSection'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import type { SelectedFilter } from '@/components/Filter/Filters'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { Screen } from '@/components/Screen/Screen'
import { useContent } from '@/hooks/useContent'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useIsLow } from '@/platform/size'
import { say } from '@/platform/screenReader'
import { openProductFrom } from '@/products/openProductFrom'
import { BrowseHeader } from '@/smart-components/BrowseHeader/BrowseHeader'
import { GlobalBanner } from '@/smart-components/GlobalBanner/GlobalBanner'
import { ProductGrid } from '@/smart-components/Listing/ProductGrid'
import { Spacing } from '@/theme/sizes'
import { present } from '@/utils/present'
import { usePagedList } from '@/utils/usePagedList'
import { EmptyListing } from './components/EmptyListing'
import { ProductListingControls } from './components/ProductListingControls'
import {
  countText,
  getScreenTestIDFromParams,
  getTitleFromParams,
  inputOf,
  noResultsTitle,
  type ListingParams,
} from './listingParams'
import { createProductList } from './productList'

/**
 * Without params the route is read as {}, which searches with the plain PLP configuration and no
 * subject.
 */
type ListingProps = { route: { name: string; params?: ListingParams } }

/**
 * Created once for the module, so the grid gets the same callback on each render.
 */
const open = openProductFrom('plp', 'PLP')

function ListingPage({ route }: ListingProps) {
  const params = route.params ?? {}
  const { categorySlug, brand, promotion, query } = params
  // The factory takes the params as they are when the page mounts. Listing puts the same input
  // into the key, so a changed input brings a new page and not new params for an old list.
  const { list, result, items: products, ...state } = usePagedList(() => createProductList(inputOf(params)))
  const { isLoading, hasFailed } = state
  const notifyFailure = useNotifyFailure()
  const isLow = useIsLow()
  const hasSocialProof = useFeatureEnabled(DecisionKeys.PLP_SOCIAL_PROOF_ENABLED)
  // Brand comes before category and category before promotion: brand "fern" in category "tea" asks
  // for Browse:Listing/fern. Without products it is undefined, so an empty list uses the generic
  // content, where the suggestions for EmptyListing are looked up.
  const slug = products.length ? brand?.slug || categorySlug || promotion?.slug : undefined
  // The generic listing content is fetched only once it is known that this listing has none of its own.
  const { content, loading } = useContent(slug ? `Browse:Listing/${slug}` : 'Browse:Listing', !result)
  // The category cards and the empty state each take the first section of their type from here.
  const sections = present(content?.cms?.sections)

  // Waits for a settled result, so neither loading nor a failure counts as a view. A longer
  // products array is reported as a whole, not just its new part, with positions counted as text
  // from "0".
  useEffect(() => {
    if (!result || isLoading || hasFailed) return
    trackViewPLPList(
      products.map(({ id, name, finalPrice }, i) => ({
        item_id: id ?? '',
        item_name: name,
        item_location_id: `${i}`,
        price: finalPrice,
      })),
    )
  }, [result, products, isLoading, hasFailed])

  // A failed refresh leaves the products in place and resolves to false, so the notification is
  // what tells the user about it.
  const refresh = async () => {
    const isFresh = await list.refresh()
    if (!isFresh) notifyFailure()
  }

  const isOpen = useFocusCheck()
  const chooseFilters = async (filters: SelectedFilter[]) => {
    await list.choose({ filters, sortBy: params.sort })
    // Read from the list itself, because `result` in this closure is from the render before the
    // choice. Nothing is said if the screen has lost focus, another choice is still loading or the
    // request failed.
    const now = list.getState()
    // Screen readers stay at the filter that was pressed, far from the number.
    if (isOpen() && !now.isLoading && !now.hasFailed) say(countText(now.result?.totalProducts ?? 0))
  }

  const selectedFilters = present(result?.selectedFilters)
  // Stays false until there is a first result, so the empty state and its title do not show up
  // while the list is still loading.
  const isFoundNothing = Boolean(result) && !products.length && !isLoading
  // Built here because it has two possible places: in the grid's header on low windows, otherwise
  // above the list. The boundary keeps an error in the cards from taking the products down with
  // it.
  const categories = (
    <ErrorBoundary>
      <CategoryCardsSection
        categoryCards={sections.find((section) => section.__typename === 'CategoryCardsSection')}
        loading={!result || loading}
        containerStyle={{ flexGrow: 0, paddingBottom: Spacing.M }}
        onPress={({ title }, index) => trackTapCategoryCard(title ?? '', index)}
      />
    </ErrorBoundary>
  )
  // The analytics name leaves out result?.name, so it does not change when the result arrives. The
  // visible title does: a category without a title reads "Results" first and then gets the name
  // from the result.
  return (
    <>
      {/* The header is raised, because the filters slide in from behind it. */}
      <View style={{ zIndex: 1 }}>
        <BrowseHeader route={route} />
      </View>
      <Screen
        analyticsName={`PLP - ${getTitleFromParams(params)}`}
        screenTestId={getScreenTestIDFromParams(params)}
        edgeToEdge
      >
        <OverlayError
          showError={hasFailed}
          overlayErrorTestId="listing-error"
          onPressCta={() => void list.load()}
        >
          <ProductListingControls
            title={isFoundNothing && query ? noResultsTitle(query) : getTitleFromParams(params, result?.name)}
            loading={isLoading}
            totalProducts={result?.totalProducts ?? 0}
            availableSortOptions={present(result?.availableSortOptions)}
            currentSortOption={result?.currentSortOption ?? undefined}
            onUpdateSortOption={(value, label) => {
              // While another sort order is loading, choosing the current one cancels that change.
              if (value === result?.currentSortOption && !isLoading) return
              // Placed after the guard, so that picking the sort order already shown is not
              // tracked. Tracking gets the label, the list gets the value.
              trackSort(label)
              void list.choose({ sortBy: value })
            }}
            availableFilters={present(result?.availableFilters)}
            // A response without products may omit the filters that caused it.
            selectedFilters={
              products.length || selectedFilters.length ? selectedFilters : present(state.choice.filters)
            }
            onUpdateFilters={(filters) => void chooseFilters(filters)}
          >
            {!isLow && categories}
            <OverlayLoader loading={isLoading} overlayLoaderTestId="listing-overlay-loader">
              <View testID="listing-list-container" style={{ flex: 1 }}>
                <ProductGrid
                  testID="listing-list"
                  hasSocialProof={hasSocialProof}
                  listId={result?.id ?? ''}
                  products={products}
                  nextPage={state.nextPage}
                  isRefreshing={state.isRefreshing}
                  onLoadMore={() => void list.loadMore()}
                  onRefresh={() => void refresh()}
                  onSelectItem={open}
                  header={
                    <>
                      {isLow && categories}
                      <GlobalBanner
                        rules={[
                          params.path ?? '',
                          brand?.slug ?? '',
                          categorySlug ?? '',
                          promotion?.slug ?? '',
                          result?.category?.path ?? '',
                        ]}
                      />
                    </>
                  }
                  empty={
                    isFoundNothing ? (
                      <EmptyListing
                        isSearch={Boolean(query)}
                        content={sections.find((section) => section.__typename === 'ProductsSection')}
                        isContentLoading={loading}
                      />
                    ) : undefined
                  }
                />
              </View>
            </OverlayLoader>
          </ProductListingControls>
        </OverlayError>
      </Screen>
    </>
  )
}

/** Lists the products of a category, brand, offer or search. It is remounted when the subject changes. */
export const Listing = (props: ListingProps) => (
  <ListingPage key={JSON.stringify(inputOf(props.route.params ?? {}))} {...props} />
)
