import { ScrollView, StyleSheet } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { trackTapCategoryCard } from '@/analytics/tracking/home'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  CmsPromotionalPageDocument,
  useCmsPromotionalPageQuery,
} from '@/backend/documents/cmsPromotionalPage.generated'
import { Button } from '@/components/Button/Button'
import { CategoryCards } from '@/components/CategoryCards/CategoryCards'
import { ImageHero } from '@/components/ImageHero/ImageHero'
import { List } from '@/components/List/List'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { navigate, push } from '@/navigation/service/navigationService'
import { openLink } from '@/navigation/service/openLink'
import { MainStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { device } from '@/platform/device'
import { openProductFrom } from '@/products/openProductFrom'
import { FeatureProduct } from '@/smart-components/FeaturedProduct/FeaturedProduct'
import { ListingItem } from '@/smart-components/Listing/ListingItem'
import { HorizontalProductList } from '@/smart-components/Product/ProductListing/HorizontalProductList'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useItemWidth } from '@/theme/useItemWidth'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { present } from '@/utils/present'
import { PromotionLandingHeader } from './PromotionLandingHeader'

/** The header bar covers the top of the page. */
const belowBar = device.os === 'ios' ? 120 : 140

const styles = StyleSheet.create({
  page: { paddingBottom: Spacing.M },
  hero: { flexGrow: 1, paddingTop: belowBar },
  error: { paddingTop: belowBar + 40 },
  cards: { flexGrow: 0, marginVertical: Spacing.M },
  featured: { marginBottom: Spacing.M },
  heading: { marginVertical: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
  button: { marginHorizontal: SPACING_OUTSIDE },
})

/** Shows the current campaign from the content service. */
export function PromotionLanding({ route }: { route: { name: string } }) {
  const { data, loading, refetch } = useCmsPromotionalPageQuery(askAgainIfNull(CmsPromotionalPageDocument))
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const columns = useViewportContext().deviceViewport === DeviceViewport.SMALL ? 2 : 3
  const itemSize = useItemWidth(columns)
  const { header, categoryCards, featuredProduct, topDeals, products, finalCTA } =
    data?.cmsPromotionalPage ?? {}
  const cards = present(categoryCards)
  const grid = present(products?.products)
  // The root stack has no product pages, so from there products open in the shop tab.
  const isAlone = route.name === MainStackScreens.PROMOTION_LANDING

  const openBy = (go: typeof navigate) =>
    openProductFrom(
      'promotion_landing',
      'Promotion Landing',
      isAlone ? { within: MainTabsScreens.BROWSE, go: navigate } : { go },
    )
  const reportCard = (id: string, index: number) => {
    const card = cards.find((one) => one.id === id)
    if (card) void trackTapCategoryCard(card.title ?? '', index)
  }

  return (
    <>
      {/* The header is outside the error overlay, so that the back button stays. */}
      <PromotionLandingHeader
        logo={header?.logo}
        backgroundColor={header?.headerBackgroundColor}
        loading={loading}
      />
      <Screen edgeToEdge analyticsName="Promotion Landing" screenTestId="promotion-landing">
        <OverlayError
          overlayErrorTestId="promotion-page-error"
          showError={!data?.cmsPromotionalPage && !loading}
          onPressCta={() => void refetch()}
          containerStyles={styles.error}
        >
          <ScrollView
            scrollEnabled={!loading}
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.page}
          >
            <ImageHero
              title={header?.title ?? ''}
              subtitle={header?.subtitle}
              image={header?.image}
              backgroundColor={header?.backgroundColor || Colours.BRAND_PRIMARY}
              loading={loading}
              containerStyles={styles.hero}
            >
              <CategoryCards categoryCards={cards} onSelectItem={reportCard} containerStyles={styles.cards} />
            </ImageHero>
            {(loading || featuredProduct?.product) && (
              <FeatureProduct
                product={featuredProduct?.product}
                title={featuredProduct?.title}
                loading={loading}
                isNotifyEnabled={isNotifyEnabled}
                featuredProductTestId="promotion-landing-featured-product"
                containerStyles={styles.featured}
              />
            )}
            <HorizontalProductList
              buttonType="seasonal"
              sectionTitle={topDeals?.title ?? ''}
              loading={loading}
              products={topDeals?.products ?? []}
              onSelectItem={(_, index) => {
                const deal = topDeals?.products?.[index]
                if (deal) openBy(navigate)(deal, index)
              }}
            />
            {!loading && (
              <>
                <Text
                  textTestId="promotion-landing-top-pick-title"
                  accessibilityRole="header"
                  fontStyle={FontStyle.HEADING_TWO}
                  style={styles.heading}
                >
                  {products?.title}
                </Text>
                <List
                  listTestId="promotion-landing-more-products"
                  verticalSpacing={Spacing.L}
                  numberOfColumns={columns}
                >
                  {grid.map((product, index) => (
                    <ListingItem
                      key={product.id}
                      product={product}
                      index={index}
                      buttonType="seasonal"
                      itemSize={itemSize}
                      isNotifyEnabled={isNotifyEnabled}
                      onPress={() => openBy(push)(product, index)}
                    />
                  ))}
                </List>
                {finalCTA?.isEnabled && (
                  <Button
                    type="seasonal"
                    touchableTestId="promotional-cta-touchable"
                    textTestId="promotion-landing-cta-label"
                    text={finalCTA.label ?? ''}
                    onPress={() => finalCTA.link && void openLink(finalCTA.link)}
                    style={styles.button}
                  />
                )}
              </>
            )}
          </ScrollView>
        </OverlayError>
      </Screen>
    </>
  )
}
