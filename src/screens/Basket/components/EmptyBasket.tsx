import { StyleSheet } from 'react-native'
import { Divider } from '@/components/Divider/Divider'
import { ShoppingBasketIcon } from '@/components/icons/ShoppingBasketIcon'
import { NoResults } from '@/components/NoResults/NoResults'
import { useContent } from '@/hooks/useContent'
import { MainTabsScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Recommendations } from './Recommendations'

// The notice is sized by its content, because a scroll view gives it no height to fill.
const styles = StyleSheet.create({ notice: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } })

/** Says that the basket is empty, and shows the content service's suggestions. */
export function EmptyBasket({ onAdded }: { onAdded(skuId: string): void }) {
  const { content, loading } = useContent(MainTabsScreens.BASKET)
  return (
    <>
      <NoResults
        noResultsTestId="basket-list-no-results"
        Icon={ShoppingBasketIcon}
        text={translateTemplate`Your basket is empty`}
        accessibilityLabel={translateTemplate`Empty basket`}
        accessibilityHint={translateTemplate`There are no products in your basket`}
        containerStyles={styles.notice}
      />
      <Divider />
      <Recommendations
        skipRequest
        loading={loading && !content}
        fallbackProducts={content?.cms?.products ?? []}
        fallbackTitle={content?.cms?.productTitle ?? ''}
        onAdded={onAdded}
      />
    </>
  )
}
