/*
 * Draws a product page in stages, first from what the route passed and then from the backend's
 * answer. Detail picks the key, ProductPage gets its data from useProduct, and shownProduct turns
 * the passed and loaded values into what the head of the page shows. While another variant is
 * awaited, the one on show stays but cannot be added to the basket. Rendering is staged as well:
 * the basket sheet, the store finder and the further content wait for a deferred pass after the
 * head.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackTapBrand } from '@/analytics/tracking/browse'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { ProductInformation } from '@/components/Product/ProductInformation/ProductInformation'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { StaticAlert } from '@/components/StaticAlert/StaticAlert'
import { push } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { useIsLow } from '@/platform/size'
import { takeNotedProduct } from '@/products/notedProduct'
import { openReviews } from '@/products/openReviews'
import { translateTemplate } from '@/regional/translation'
import { AddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/AddToBasketSheet'
import { useAddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/useAddToBasketSheet'
import { FindInStoreWidgetExperiment } from '@/smart-components/FindInStore/FindInStoreWidgetExperiment'
import { GlobalBanner } from '@/smart-components/GlobalBanner/GlobalBanner'
import { PurchaseOptionsList } from '@/smart-components/PurchaseOptions/PurchaseOptionsList'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Blocks } from './components/Blocks'
import { FurtherContent } from './components/FurtherContent'
import { Gallery } from './components/Gallery'
import { Heading } from './components/Heading'
import { PageGhost } from './components/PageGhost'
import { ProductVariants } from './components/ProductVariants'
import { useProduct } from './useProduct'
import { useProductView } from './useProductView'
import { useSubscription } from './useSubscription'
import { bannerRules, shownProduct } from './shownProduct'

const styles = StyleSheet.create({
  page: { flex: 1 },
  blocks: { gap: Spacing.M, paddingBottom: Spacing.M },
  head: { gap: Spacing.S },
  inset: { marginHorizontal: SPACING_OUTSIDE },
})

type DetailParams = RouteParams['Browse:Detail']
type DetailProps = { route: { params?: Partial<DetailParams> } }

/** The product page. It is remounted when it is asked to show another product. */
export function Detail({ route }: DetailProps) {
  const { productData = {}, analytics } = route.params ?? {}
  // Both ids take part, so a change of either starts with fresh state, such as the noted product
  // and the deferred flags. Missing ids turn into the text "undefined", which still gives a stable
  // key for a route without params.
  const key = `${productData.id} ${productData.product?.id}`
  return <ProductPage key={key} productData={productData} analytics={analytics} />
}

/**
 * A function and not a constant, so the texts are translated when they are needed and not when the
 * module loads.
 */
const notAvailable = () => ({
  title: translateTemplate`Oops, that product isn't available`,
  message: translateTemplate`That product isn't available right now, try searching for something different`,
  messageAccessibilityLabel: translateTemplate`This product isn't available right now`,
  messageAccessibilityHint: translateTemplate`You've come across a product that isn't available right now, try search for something different`,
  ctaText: translateTemplate`Search Fernhall`,
  ctaAccessibilityLabel: translateTemplate`Search Fernhall`,
  ctaAccessibilityHint: translateTemplate`Navigate to search`,
  onPressCta: () => push(BrowseStackScreens.SEARCH),
})

function ProductPage({ productData, analytics }: DetailParams) {
  const { loaded, loading, awaitedSkuId, hasFailed, isUnavailable, ...query } = useProduct(productData)
  const { frequency, terms, choose, chooseFrequency } = useSubscription(productData.id ?? '')
  // The initialiser runs on mount and the state keeps its result; a plain call here would take the
  // note again on each render.
  const [noted] = useState(() => takeNotedProduct(productData.id))
  // The route's values are spread last and win over the noted ones, even where a key is present
  // but undefined. Once there is an answer, the note is no longer used.
  const passed = loaded ? productData : { ...noted, ...productData }
  const shown = shownProduct(passed, loaded)
  // The answer replaces the passed data as a whole here, with no merging of single fields.
  const product = loaded ?? passed
  /** A page that was opened by a link has no name or price yet. */
  const isUnknown = !shown.name && !loaded
  const isSwitching = awaitedSkuId !== undefined
  // The sheet's state is held here because the sheet itself moves: it sits inside the scroll view
  // on a low window and below it otherwise. Turning the phone mounts it anew, and state of its own
  // would be lost, so that a second press could add the product twice.
  const sheet = useAddToBasketSheet(product.id)
  const isLow = useIsLow()
  // The route's id comes first, so the id stays the same when the answer arrives. The loaded one
  // fills in where the route had none.
  useProductView({ skuId: productData.id || loaded?.id, product, analytics, isAnswered: query.isAnswered })

  // The name, price and picture render at once in response to the press. The rest is deferred.
  const isHeadDrawn = useDeferredValue(true, false)
  // Lags one pass behind loaded. On the first answer PageGhost holds the place meanwhile; after a
  // change of variant the earlier content stays there, so no placeholder appears.
  const laterLoaded = useDeferredValue(loaded)
  // Deferred like laterLoaded, so that FurtherContent does not get the new loading flag beside the
  // old data.
  const isLaterLoading = useDeferredValue(loading)

  const notifyFailure = useNotifyFailure()
  // A failed pull leaves the loaded page up, so without the notice the shopper would not learn of
  // it. The overlay's button calls reload() directly and gives no notice.
  const refresh = async () => {
    const isFresh = await query.reload()
    if (!isFresh) notifyFailure()
  }

  const openBrand = () => {
    const slug = loaded?.brand?.slug
    // The listing needs both slug and name, so a press before the answer does nothing. Tracking
    // comes after this check and does not count such presses.
    if (!slug || !shown.brand) return
    trackTapBrand(shown.brand)
    push(BrowseStackScreens.LISTING, { brand: { slug, name: shown.brand } })
  }

  // Made once and placed in one of the two spots below, depending on isLow. It is left out of the
  // first pass, and while neither a name nor an answer is known. The terms are passed on just for
  // a subscribable product, so a choice made for one variant does not reach another that cannot be
  // subscribed to.
  const basketSheet = isHeadDrawn && !isUnknown && (
    <AddToBasketSheet
      {...sheet}
      isCompact
      boxShadow={!isLow}
      product={product}
      subscription={shown.isSubscribable ? terms : undefined}
      disabled={isSwitching}
    />
  )

  // The order of the overlay's props matters: notAvailable() is spread last, so its onPressCta
  // replaces the retry with the search. The analytics name uses the route's name and not the
  // loaded one, so it does not change when the answer arrives.
  return (
    <Screen analyticsName={`PDP - ${productData.name ?? ''}`} screenTestId="detail-screen">
      <OverlayError
        overlayErrorTestId="detail-screen-error"
        showError={hasFailed}
        onPressCta={() => void query.reload()}
        {...(isUnavailable && notAvailable())}
      >
        <View testID="detail-information" style={styles.page}>
          <ScrollView
            scrollViewTestId="detail-scroll-panel"
            removeClippedSubviews={false}
            refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refresh()} />}
            style={styles.blocks}
          >
            {(scrollTo) => (
              // The key remounts a page that started with no data, or the picture's placeholder would visibly move.
              <Blocks key={isUnknown ? 'ghost' : 'page'}>
                <GlobalBanner loading={loading && !loaded} rules={bannerRules(passed, loaded)} />
                <Gallery
                  shown={shown}
                  loaded={loaded}
                  product={product}
                  passedName={productData.name ?? ''}
                  isHeartIdle={isSwitching}
                  isWhole={isHeadDrawn}
                />
                <View style={[styles.inset, styles.head]}>
                  <Heading shown={shown} loaded={loaded} isWhole={isHeadDrawn} />
                  <ProductInformation
                    {...shown}
                    loading={!loaded}
                    oclPoints={shown.points}
                    numberOfReviews={loaded?.numberOfReviews}
                    deposit={loaded?.deposit}
                    onPressBrand={openBrand}
                    onPressReviews={() => openReviews(loaded)}
                  />
                </View>
                {!!loaded?.message && (
                  <StaticAlert
                    text={loaded.message}
                    accessibilityLabel={loaded.message}
                    accessibilityHint={loaded.message}
                    staticAlertTestId="detail-product-alert"
                    containerStyle={styles.inset}
                  />
                )}
                {!!loaded?.variants?.length && (
                  <ProductVariants
                    skuId={loaded.id}
                    awaitedSkuId={awaitedSkuId}
                    onClickVariant={query.chooseVariant}
                  />
                )}
                {shown.isSubscribable && (
                  <View testID="product-detail-purchase-options" style={styles.inset}>
                    <PurchaseOptionsList
                      benefits={loaded?.benefits}
                      selectedSubscriptionValue={frequency}
                      onPressOption={choose}
                      onPressSubscriptionInput={chooseFrequency}
                    />
                  </View>
                )}
                {isLow && basketSheet}
                {isHeadDrawn && (
                  <FindInStoreWidgetExperiment
                    skuId={shown.skuId}
                    productId={shown.productId}
                    availability={loaded?.availability}
                  />
                )}
                {/* The key mounts a new placeholder below the loaded content, or the first one would visibly move. */}
                {isHeadDrawn && !laterLoaded && <PageGhost key={loaded ? 'below' : 'first'} />}
                {isHeadDrawn && (
                  <FurtherContent
                    passed={passed}
                    loaded={laterLoaded}
                    loading={isLaterLoading}
                    scrollTo={scrollTo}
                  />
                )}
              </Blocks>
            )}
          </ScrollView>
          {!isLow && basketSheet}
        </View>
      </OverlayError>
    </Screen>
  )
}
