/*
 * Lays out a member's points, vouchers and cards on one scrolling page. Points and cards come from
 * the shared loyalty state, and OverlayStatus covers the page while they load or after they fail.
 * The vouchers are not part of that: OCLCoupons runs its own query and shows its own loader and
 * error. One retry function serves both the error overlay and the fetch on mount.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { AccountStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { AddToWalletButton } from '@/smart-components/AddToWalletButton/AddToWalletButton'
import { useShowWalletButton } from '@/smart-components/AddToWalletButton/useShowWalletButton'
import { GlobalStaticAlert } from '@/smart-components/GlobalStaticAlert/GlobalStaticAlert'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useOnMount } from '@/utils/useOnMount'
import { OCLCoupons } from './components/OCLCoupons'
import { PointsSummary } from './components/PointsSummary'
import { RewardsCard } from './components/RewardsCard'

const styles = StyleSheet.create({
  page: { ...formColumn, paddingBottom: Spacing.L, gap: Spacing.M },
  section: { marginHorizontal: SPACING_OUTSIDE, gap: Spacing.S },
  disclaimer: { textAlign: 'center' },
})

/**
 * Kept outside the component so that each render passes the same array.
 */
const alertRules = [AccountStackScreens.OCL]

/** A member's points, vouchers and cards. */
export function OCLSummary() {
  const { oclPoints, oclCards, oclError, loadingOcl, refetchOclCards, refetchOclPoints } = useLoyalty()
  const { showWalletButton } = useShowWalletButton()
  // Fetches cards and points side by side. The catch only keeps a failure from surfacing as an
  // unhandled rejection; what the shopper sees depends on oclError, not on this promise.
  const retry = () => void Promise.all([refetchOclCards(), refetchOclPoints()]).catch(() => undefined)
  // Without this, a shopper who has joined since signing in would see no card and no points.
  useOnMount(() => {
    // Runs once, on mount. With no cards and nothing loading it fetches; with ['630'] known it
    // does not. While loadingOcl is true a fetch is already under way, and a second one would
    // repeat it.
    if (!oclCards.length && !loadingOcl) retry()
  })

  return (
    <Screen analyticsName="OCL Summary" screenTestId="ocl-summary">
      <OverlayStatus
        loading={loadingOcl}
        hasFailed={!!oclError}
        onRetry={retry}
        errorTestId="ocl-summary-error"
        loaderTestId="ocl-summary-loader"
      >
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.section}>
            <GlobalStaticAlert rules={alertRules} />
            <Text
              textTestId="ocl-points-title"
              fontStyle={FontStyle.HEADING_THREE}
              accessibilityRole="header"
            >
              {translateTemplate`My points summary`}
            </Text>
            <PointsSummary points={oclPoints} />
            <Text
              textTestId="ocl-disclaimer"
              fontStyle={FontStyle.EXTRA_SMALL}
              style={styles.disclaimer}
            >{translateTemplate`Any points from online orders will be added once your order is shipped`}</Text>
          </View>
          <OCLCoupons />
          <View style={styles.section}>
            <Text textTestId="ocl-cards-title" fontStyle={FontStyle.HEADING_THREE} accessibilityRole="header">
              {translateTemplate`My rewards cards`}
            </Text>
            {oclCards.map((number) => (
              <RewardsCard key={number} number={number} />
            ))}
          </View>
          {showWalletButton && <AddToWalletButton />}
        </ScrollView>
      </OverlayStatus>
    </Screen>
  )
}

/**
 * The guard wraps the summary from outside, so the loyalty hooks and the fetch on mount run only
 * if IsAuthenticated renders its child.
 */
export const OCLSummaryWithAuth = () => (
  <IsAuthenticated>
    <OCLSummary />
  </IsAuthenticated>
)
