/*
 * Fetches the vouchers of one card and spreads them over two tabs by status. OCLCoupons picks the
 * card, CouponsOfCard runs the query and chooses between list, loader and error, and CouponTabs
 * does the sorting. A member without a card gets the two tabs with their empty texts, and no
 * request is made.
 */
import { StyleSheet, View } from 'react-native'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { Tabs } from '@/components/Tabs/Tabs'
import { Text } from '@/components/Text/Text'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { useGetOclCouponsQuery } from '../coupons.generated'
import { OCLCouponsTable, OCLCouponStatus, type Coupon } from './OCLCouponsTable'

const styles = StyleSheet.create({
  section: { gap: Spacing.S },
  title: { marginHorizontal: SPACING_OUTSIDE },
  loader: { height: 160 },
  none: { marginVertical: Spacing.L, marginHorizontal: SPACING_OUTSIDE, textAlign: 'center' },
})

const None = ({ children, testID }: { children: string; testID: string }) => (
  <Text textTestId={testID} style={styles.none}>
    {children}
  </Text>
)

/** A voucher with any other status appears on neither tab. */
function CouponTabs({ coupons }: { coupons: Coupon[] }) {
  // Compares exactly and keeps the backend's order. Given AVAILABLE, USED and LOST, each tab gets
  // one voucher and the third is dropped, as is one whose status is null.
  const withStatus = (status: string) => coupons.filter(({ couponStatus }) => couponStatus === status)
  const active = withStatus(OCLCouponStatus.AVAILABLE)
  const used = withStatus(OCLCouponStatus.USED)
  return (
    <Tabs tabsTestId="ocl-vouchers-tabs" maxWidth={formColumn.maxWidth}>
      <Tabs.Item tabItemTestId="ocl-vouchers-active-vouchers" value={translateTemplate`Active`}>
        {active.length ? (
          <OCLCouponsTable coupons={active} oclCouponsTestID="ocl-vouchers-active-table" />
        ) : (
          <None testID="ocl-vouchers-active-no-results">
            {translateTemplate`You have no available vouchers`}
          </None>
        )}
      </Tabs.Item>
      <Tabs.Item tabItemTestId="ocl-vouchers-expired-vouchers" value={translateTemplate`Used/Expired`}>
        {used.length ? (
          <OCLCouponsTable coupons={used} oclCouponsTestID="ocl-vouchers-inactive-table" />
        ) : (
          <None testID="ocl-vouchers-inactive-no-results">
            {translateTemplate`You have no used/expired vouchers`}
          </None>
        )}
      </Tabs.Item>
    </Tabs>
  )
}

/**
 * Needs a real card number, since the query starts as soon as this renders; the caller makes sure
 * of that.
 */
function CouponsOfCard({ cardNumber }: { cardNumber: string }) {
  // With cache-and-network, Apollo hands over a cached list at once and still asks the backend, so
  // vouchers that were used in the meantime are updated. The list is tested before loading for
  // that reason: in the other order, the loader would hide cached vouchers during each refresh.
  const { data, loading, refetch } = useGetOclCouponsQuery({
    variables: { cardNumber },
    fetchPolicy: 'cache-and-network',
  })
  // A missing list is a failure, not an empty list.
  if (data?.oclCoupons) return <CouponTabs coupons={present(data.oclCoupons)} />
  // Only without a list does loading matter. The loader gets a box of fixed height, so the section
  // keeps some room while it waits.
  if (loading)
    return (
      <View style={styles.loader}>
        <OverlayLoader loading overlayLoaderTestId="ocl-vouchers-loader" />
      </View>
    )
  // Reached when the request is over and there is still no list, whether it failed or answered
  // with null. The retry repeats the query for the same card.
  return <ErrorMessage onAction={() => void refetch()} />
}

/** The vouchers of the member's first card. */
export function OCLCoupons() {
  // This single card decides which vouchers appear, even though the page lists every card the
  // member has.
  const { oclCard } = useLoyalty()
  return (
    <View style={styles.section}>
      <Text
        textTestId="ocl-vouchers-title"
        accessibilityRole="header"
        fontStyle={FontStyle.HEADING_THREE}
        accessibilityLabel={translateTemplate`Your rewards vouchers from OCL listed below`}
        accessibilityHint={translateTemplate`My rewards vouchers`}
        style={styles.title}
      >
        {translateTemplate`My rewards vouchers`}
      </Text>
      {/* The key remounts the list for another card, or the query would still hold the previous card's vouchers. */}
      {oclCard ? <CouponsOfCard key={oclCard} cardNumber={oclCard} /> : <CouponTabs coupons={[]} />}
    </View>
  )
}
