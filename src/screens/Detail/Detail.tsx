import { Children, useState, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackTapBrand } from '@/analytics/tracking/browse'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { ProductFreeFrom } from '@/components/Product/ProductFreeFrom/ProductFreeFrom'
import { ProductInformation } from '@/components/Product/ProductInformation/ProductInformation'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { StaticAlert } from '@/components/StaticAlert/StaticAlert'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import { push } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { BrowseStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { takeNotedProduct } from '@/products/notedProduct'
import { isAvailable } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { AddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/AddToBasketSheet'
import { FindInStoreWidgetExperiment } from '@/smart-components/FindInStore/FindInStoreWidgetExperiment'
import { GlobalBanner } from '@/smart-components/GlobalBanner/GlobalBanner'
import { ProductBundleExperiment } from '@/smart-components/ProductBundle/ProductBundleExperiment'
import { PurchaseOptionsList } from '@/smart-components/PurchaseOptions/PurchaseOptionsList'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Campaign } from './components/Campaign'
import { DetailsAccordion } from './components/DetailsAccordion'
import { FurtherLinks } from './components/FurtherLinks'
import { Gallery } from './components/Gallery'
import { Heading } from './components/Heading'
import { PageGhost } from './components/PageGhost'
import { ProductContent } from './components/ProductContent'
import { ProductVariants } from './components/ProductVariants'
import { Recommendations } from './components/Recommendations'
import { useProduct } from './useProduct'
import { useProductView } from './useProductView'
import { useSubscription } from './useSubscription'
import { bannerRules, shownProduct } from './shownProduct'

const styles = StyleSheet.create({
  page: { flex: 1 },
  blocks: { gap: Spacing.M, paddingBottom: Spacing.M },
  head: { gap: Spacing.S },
  inset: { marginHorizontal: SPACING_OUTSIDE },
  bundle: { marginTop: Spacing.M },
})

type DetailParams = RouteParams['Browse:Detail']
type DetailProps = { route: { params?: Partial<DetailParams> } }

/** The product's page. Asked for another product it begins afresh. */
export function Detail({ route }: DetailProps) {
  const { productData = {}, analytics } = route.params ?? {}
  const key = `${productData.id} ${productData.product?.id}`
  return <ProductPage key={key} productData={productData} analytics={analytics} />
}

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

/** Each stands for itself: one that fails leaves the others in their places. */
const Blocks = ({ children }: PropsWithChildren) =>
  Children.map(children, (block) => block && <ErrorBoundary>{block}</ErrorBoundary>)

function ProductPage({ productData, analytics }: DetailParams) {
  const { loaded, loading, awaitedSkuId, hasFailed, isUnavailable, ...query } = useProduct(productData)
  const { frequency, terms, choose, chooseFrequency } = useSubscription(productData.id ?? '')
  const [noted] = useState(() => takeNotedProduct(productData.id))
  const passed = loaded ? productData : { ...noted, ...productData }
  const shown = shownProduct(passed, loaded)
  const product = loaded ?? passed
  const isSwitching = awaitedSkuId !== undefined
  useProductView({ skuId: productData.id || loaded?.id, product, analytics, isAnswered: query.isAnswered })

  const openReviews = () => {
    if (loaded?.product?.id) push(MainStackScreens.REVIEWS, { productData: loaded })
  }
  const openBrand = () => {
    const slug = loaded?.brand?.slug
    if (!slug || !shown.brand) return
    trackTapBrand(shown.brand)
    push(BrowseStackScreens.LISTING, { brand: { slug, name: shown.brand } })
  }

  return (
    <Screen analyticsName={`PDP - ${productData.name ?? ''}`} screenTestId="detail-screen">
      <OverlayError
        overlayErrorTestId="detail-screen-error"
        showError={hasFailed}
        onPressCta={query.reload}
        {...(isUnavailable && notAvailable())}
      >
        <View testID="detail-information" style={styles.page}>
          <ScrollView
            scrollViewTestId="detail-scroll-panel"
            removeClippedSubviews={false}
            refreshControl={<RefreshControl refreshing={false} onRefresh={query.reload} />}
            style={styles.blocks}
          >
            {(scrollTo) => (
              <Blocks>
                <GlobalBanner loading={loading} rules={bannerRules(passed, loaded)} />
                <Gallery
                  shown={shown}
                  loaded={loaded}
                  product={product}
                  passedName={productData.name ?? ''}
                  isHeartIdle={isSwitching}
                />
                <View style={[styles.inset, styles.head]}>
                  <Heading shown={shown} loaded={loaded} />
                  <ProductInformation
                    {...shown}
                    brand={shown.brand}
                    oclPoints={shown.points || (loaded ? 0 : undefined)}
                    numberOfReviews={loaded?.numberOfReviews}
                    deposit={loaded?.deposit}
                    onPressBrand={openBrand}
                    onPressReviews={openReviews}
                  />
                </View>
                {!loaded && <PageGhost />}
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
                <FindInStoreWidgetExperiment
                  skuId={shown.skuId}
                  productId={shown.productId}
                  availability={loaded?.availability}
                />
                {!!loaded?.freeFrom?.length && <ProductFreeFrom freeFrom={loaded.freeFrom} />}
                {!!loaded?.goodToKnow?.title && (
                  <View>
                    <SpacingWidget properties={{ size: 'M' }} />
                    <ProductContent {...loaded.goodToKnow} title={loaded.goodToKnow.title} />
                  </View>
                )}
                {!!loaded?.howToUse?.title && (
                  <ProductContent {...loaded.howToUse} title={loaded.howToUse.title} />
                )}
                <DetailsAccordion product={loaded} scrollTo={scrollTo} />
                <FurtherLinks
                  rating={shown.rating}
                  isAvailable={isAvailable(loaded?.availability)}
                  onPressReviews={openReviews}
                />
                <ProductBundleExperiment skuId={shown.skuId} style={styles.bundle} />
                <Campaign banner={loaded?.campaignBanner} />
                <Recommendations
                  loading={loading}
                  content={loaded?.content}
                  skuIds={shown.skuId ? [shown.skuId] : []}
                  categorySlug={shown.categorySlug}
                />
              </Blocks>
            )}
          </ScrollView>
          <AddToBasketSheet
            isCompact
            boxShadow
            product={product}
            subscription={shown.isSubscribable ? terms : undefined}
            disabled={isSwitching}
          />
        </View>
      </OverlayError>
    </Screen>
  )
}
