/*
 * Picks the recommendation carousels by the decision of an experiment. The control group gets a
 * single list, taken from the product's content or else from the backend. Other decisions get
 * "Customers also like", then top sellers if the category is known, and 'variation2' adds a third
 * carousel. Presses go through handlers made by openFrom, so the opened product carries the id and
 * name of the list that it came from.
 */
import { View } from 'react-native'
import { Divider } from '@/components/Divider/Divider'
import { openProductFrom } from '@/products/openProductFrom'
import { translateTemplate } from '@/regional/translation'
import { HorizontalProductList } from '@/smart-components/Product/ProductListing/HorizontalProductList'
import { ProductRecommendations } from '@/smart-components/Product/ProductRecommendations/ProductRecommendations'
import { ProductRecommendationsV2 } from '@/smart-components/Product/ProductRecommendations/ProductRecommendationsV2'
import { usePDP2MoreP13NCarouselsDecision } from '../usePDP2MoreP13NCarouselsDecision'
import type { LoadedProduct } from '../shownProduct'
import { CategoryTopSellersRecommendations } from './CategoryTopSellersRecommendations'

type RecommendationsProps = {
  /** True while the product itself is loading. */
  loading: boolean
  /**
   * Only the control group uses this and the loading flag; the other carousels work from the SKUs
   * and the category.
   */
  content: LoadedProduct['content'] | undefined
  skuIds: string[]
  /**
   * Without a slug, the top sellers are left out together with their divider.
   */
  categorySlug: string | null | undefined
}

/**
 * Returns a handler that takes the product and its place in the list. The recommendation flag is
 * set here, so that no carousel can forget it.
 */
const openFrom = (listId: string, listName: string) =>
  openProductFrom(listId, listName, { isRecommendation: true })
/**
 * Shared by the product's own list and the backend's replacement, so a press in either counts for
 * the same list.
 */
const openRecommended = openFrom('product_recommendations', 'Product Recommendations')

/** Shows the recommendations in the product's own content, or else those of the backend. */
function OwnRecommendations({ loading, content, skuIds }: RecommendationsProps) {
  // The first section of products wins and later ones are ignored. Null entries in the content are
  // skipped.
  const section = content?.find((one) => one?.__typename === 'ProductsSection')
  // An empty list decides two things below. While the product loads, it puts the list in its
  // loading state; after that, it brings in the backend's recommendations. Once there are items,
  // neither happens, even if loading is still true.
  const items = section?.items ?? []
  return (
    <View testID="detail-product-recommendations">
      <HorizontalProductList
        products={items}
        loading={loading && !items.length}
        sectionTitle={section?.title || translateTemplate`Why not try?`}
        onSelectItem={(_, index) => {
          // The product is looked up by its place, because the handler needs the item as the
          // content holds it. A place without a product opens nothing.
          const product = items[index]
          if (product) openRecommended(product, index)
        }}
      />
      {!items.length && !loading && <ProductRecommendations skuIds={skuIds} onPress={openRecommended} />}
    </View>
  )
}

/** Shows other products that the shopper may like. An experiment decides how many carousels there are. */
export function Recommendations(props: RecommendationsProps) {
  const decision = usePDP2MoreP13NCarouselsDecision()
  const { skuIds, categorySlug } = props
  // Only the exact value 'control' leads here; any other decision falls through to the carousels
  // below.
  if (decision === 'control') return <OwnRecommendations {...props} />
  return (
    <View>
      <Divider />
      <ProductRecommendationsV2
        skuIds={skuIds}
        title={translateTemplate`Customers also like`}
        onPress={openFrom('customers_also_like', 'Customers also like')}
      />
      {!!categorySlug && (
        <>
          <Divider />
          <CategoryTopSellersRecommendations
            categoryName={categorySlug}
            title={translateTemplate`Top sellers in this category`}
            onPress={openFrom('top_sellers_in_this_category', 'Top Sellers In This Category')}
          />
        </>
      )}
      {decision === 'variation2' && (
        <>
          <Divider />
          <ProductRecommendations
            skuIds={skuIds}
            title={translateTemplate`Customers also bought`}
            listId="customers_also_bought"
            listName="Customers also bought"
            onPress={openFrom('customers_also_bought', 'Customers also bought')}
          />
        </>
      )}
    </View>
  )
}
