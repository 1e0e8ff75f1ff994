/*
 * Assembles the lower sections of the product page in the order in which they appear. The SKU id,
 * rating and category come from `shownProduct`, which is given both the data passed on navigation
 * and the loaded product. The other product fields are read from the loaded product alone, so the
 * sections that test them are absent until it arrives. `Blocks` puts an error boundary around each
 * direct child.
 */
import { StyleSheet, View } from 'react-native'
import { ProductFreeFrom } from '@/components/Product/ProductFreeFrom/ProductFreeFrom'
import type { ScrollToWaypoint } from '@/components/ScrollView/waypoints'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import type { ProductData } from '@/navigation/service/routeParams'
import { openReviews } from '@/products/openReviews'
import { isAvailable } from '@/products/products'
import { ProductBundleExperiment } from '@/smart-components/ProductBundle/ProductBundleExperiment'
import { Spacing } from '@/theme/sizes'
import { shownProduct, type LoadedProduct } from '../shownProduct'
import { Blocks } from './Blocks'
import { Campaign } from './Campaign'
import { DetailsAccordion } from './DetailsAccordion'
import { FurtherLinks } from './FurtherLinks'
import { ProductContent } from './ProductContent'
import { Recommendations } from './Recommendations'

type FurtherContentProps = {
  /**
   * What the page was opened with, available before `loaded` is.
   */
  passed: ProductData
  loaded: LoadedProduct | undefined
  loading: boolean
  scrollTo: ScrollToWaypoint
}

const styles = StyleSheet.create({ bundle: { marginTop: Spacing.M } })

/** The content below the fold, which is not visible when the page opens. */
export function FurtherContent({ passed, loaded, loading, scrollTo }: FurtherContentProps) {
  const { skuId, rating, categorySlug } = shownProduct(passed, loaded)
  // The empty object stands in until the load has finished, which makes all of these undefined.
  const { freeFrom, goodToKnow, howToUse, availability, campaignBanner, content } = loaded ?? {}
  // Sections must stay direct children of `Blocks`: a fragment around several of them would count
  // as one child and put them behind a single boundary. The `!!` tests yield false for absent
  // content, and `Blocks` adds no boundary for that. Without a SKU id the recommendations get an
  // empty list, not a list holding undefined.
  return (
    <Blocks>
      {!!freeFrom?.length && <ProductFreeFrom freeFrom={freeFrom} />}
      {!!goodToKnow?.title && (
        <View>
          <SpacingWidget properties={{ size: 'M' }} />
          <ProductContent {...goodToKnow} title={goodToKnow.title} />
        </View>
      )}
      {!!howToUse?.title && <ProductContent {...howToUse} title={howToUse.title} />}
      <DetailsAccordion product={loaded} scrollTo={scrollTo} />
      <FurtherLinks
        rating={rating}
        isAvailable={isAvailable(availability)}
        onPressReviews={() => openReviews(loaded)}
      />
      <ProductBundleExperiment skuId={skuId} style={styles.bundle} />
      <Campaign banner={campaignBanner} />
      <Recommendations
        loading={loading}
        content={content}
        skuIds={skuId ? [skuId] : []}
        categorySlug={categorySlug}
      />
    </Blocks>
  )
}
