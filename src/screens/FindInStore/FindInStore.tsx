/*
 * Lets the shopper look for a place and choose a store there for one product. `useSearchPoint`
 * holds the place, which together with the product's id drives the query, and `StoreList` shows
 * the answer, narrowed by the stock switch. The store that the page was opened with and a store
 * chosen here are both written to the collection cache through `remember`. Choosing also closes
 * the page, so the cache is what carries the choice onwards.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView } from 'react-native'
import { trackInStockInStoreToday, trackSelectStore } from '@/analytics/tracking/stores'
import { useCheckoutId } from '@/checkout/checkoutState'
import { coordinatesOf, setCachedCollectionItems, useSearchPoint } from '@/checkout/collection'
import { useSavedAddresses } from '@/checkout/useSavedAddresses'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { FormGroup } from '@/components/Form/FormGroup'
import { GhostLoaderCollectionOptions } from '@/components/GhostLoader/GhostLoaderCollectionOptions'
import { GhostLoaderSearchField } from '@/components/GhostLoader/GhostLoaderSearchField'
import { Screen } from '@/components/Screen/Screen'
import { goBack } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import {
  useGetCollectionOptionsQuery,
  type CheckoutCollectionOptionFragment,
} from '@/smart-components/FindInStore/GetCollectionOptions.generated'
import { soughtInStore, soughtProduct } from '@/smart-components/FindInStore/soughtProduct'
import { LocalitySearch } from '@/smart-components/LocalitySearch/LocalitySearch'
import { formColumn } from '@/theme/pageColumn'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { present } from '@/utils/present'
import { InStockInStoreToday } from './components/InStockInStoreToday'
import { StoreList } from './components/StoreList'
import { UseCurrentLocationButton } from './components/UseCurrentLocationButton'

type FindInStoreProps = { route: { params?: Partial<RouteParams['FindInStore']> } }
type Options = (CheckoutCollectionOptionFragment | null)[] | null

const content = { ...formColumn, paddingTop: Spacing.M, paddingBottom: Spacing.M }
const field = { borderRadius: BorderRadius.MEDIUM }

const optionOf = (options: Options | undefined, storeId: string) =>
  present(options).find(({ storeDetails }) => storeDetails?.storeId === storeId)

/**
 * Lists the stores near a place, and which of them stock the product. The chosen store is shown on the product page.
 */
export function FindInStore({ route }: FindInStoreProps) {
  const { skuId = '', storeId, coordinates, isModal } = route.params ?? {}
  // The search field is held back until these have loaded, because the contact address's postcode
  // may become its default query. That postcode is used only while there is no point to search
  // around.
  const { savedAddresses } = useSavedAddresses(useCheckoutId().checkoutId)
  const { point, searchTown, searchHere, isAwaitingPosition } = useSearchPoint(coordinates)
  // Only `choose` changes this. A new search may clear the cached store, but this id stays, so the
  // same store is marked again if a later answer lists it.
  const [selectedStoreId, setSelectedStoreId] = useState(storeId)
  const [isInStockOnly, setInStockOnly] = useState(false)
  const [isSuggesting, setSuggesting] = useState(false)
  const isFocused = useFocusCheck()

  // Without a place or a product there is nothing to ask for. The page then shows neither a
  // loader, a list nor an error, just the search controls.
  const isSkipped = !point || !skuId
  const { data, loading, error, refetch } = useGetCollectionOptionsQuery({
    variables: { checkoutId: '', coordinates: coordinatesOf(point), skuId },
    skip: isSkipped,
    fetchPolicy: 'network-only',
  })
  // Stays undefined during a load and after an error, so that an older list never passes for the
  // current search. An empty list is still an answer: it reaches `StoreList`, which says that
  // nothing was found.
  const answer = isSkipped || loading || error ? undefined : data?.checkoutCollectionOptions
  // A missing list is a failure, not an empty list.
  const hasFailed = !isSkipped && !loading && !answer

  // Without an option, this saves the search with both ids as null, which is how a store is
  // forgotten. For example, if the page was opened with store 1 and the answer lists only store 2,
  // `optionOf` finds nothing and the cached store becomes null.
  const remember = (option: CheckoutCollectionOptionFragment | undefined) =>
    setCachedCollectionItems(
      option?.id ?? null,
      { coordinates: point ?? null, skuId },
      option?.storeDetails?.storeId ?? null,
    )
  const rememberOpened = useEffectEvent(() => {
    // Without this check, a page opened with no store would write nulls over whatever the cache
    // holds as soon as an answer arrives.
    if (storeId) remember(optionOf(answer, storeId))
  })
  // Remembers the store that the page was opened with for this product. Only a search result may trigger this, or it
  // would overwrite another store that was chosen just before the page closes. `point` is a dependency because
  // searching for the same town again also clears the store, but brings no new result.
  useEffect(() => {
    if (answer) rememberOpened()
  }, [answer, point])

  const choose = (chosenId: string) => {
    // A second press would close the product's page as well.
    if (!isFocused()) return
    const option = optionOf(answer, chosenId)
    setSelectedStoreId(chosenId)
    // Saved before `goBack`, so the choice is already in the cache when the page starts to close.
    remember(option)
    goBack()
    trackSelectStore(soughtInStore(skuId, option))
  }
  // Switching only changes which of the fetched stores are listed. The query does not depend on
  // it, so no request is sent.
  const filter = (enabled: boolean) => {
    setInStockOnly(enabled)
    trackInStockInStoreToday({ ...soughtProduct(skuId), enabled })
  }

  return (
    <Screen analyticsName={`Find In Store - ${skuId}`} screenTestId="find-in-store-screen">
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // The list of towns reaches below an iPhone's keyboard.
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={content}
      >
        <FormGroup>
          <FormGroup.Item fullWidth>
            {savedAddresses.loading ? (
              <GhostLoaderSearchField />
            ) : (
              <>
                <LocalitySearch
                  style={field}
                  defaultQuery={point ? '' : (savedAddresses.contactAddress?.address?.postalCode ?? '')}
                  onSelect={searchTown}
                  onShowResults={setSuggesting}
                />
                {!isSuggesting && (
                  <>
                    <UseCurrentLocationButton
                      onReceiveLocation={searchHere}
                      isAwaitingPosition={isAwaitingPosition}
                    />
                    <InStockInStoreToday value={isInStockOnly} onChange={filter} />
                  </>
                )}
              </>
            )}
          </FormGroup.Item>
          {!isSkipped && !hasFailed && (
            <FormGroup.Item fullWidth>
              {loading ? (
                <GhostLoaderCollectionOptions />
              ) : (
                <StoreList
                  options={present(answer)}
                  isInStockOnly={isInStockOnly}
                  selectedStoreId={selectedStoreId}
                  onChoose={choose}
                  isModal={isModal}
                />
              )}
            </FormGroup.Item>
          )}
        </FormGroup>
        {/* The error message has its own margins. */}
        {hasFailed && <ErrorMessage onAction={() => void refetch()} />}
      </ScrollView>
    </Screen>
  )
}
