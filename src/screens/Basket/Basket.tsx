import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackViewBasket } from '@/analytics/tracking/basket'
import { useBasketRecord } from '@/basket/basketState'
import { getStanding, openAtOnce, readUnlessUnderWay } from '@/basket/currentBasket'
import { DeliveryQualification } from '@/components/DeliveryQualification/DeliveryQualification'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { useOnLateReturn } from '@/hooks/useOnLateReturn'
import { CheckoutSheet } from '@/smart-components/CheckoutSheet/CheckoutSheet'
import { UpdateBasketDrawer } from '@/smart-components/UpdateBasket/UpdateBasketDrawer/UpdateBasketDrawer'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { EmptyBasket } from './components/EmptyBasket'
import { FilledBasket } from './components/FilledBasket'
import { useMemberCard } from './useMemberCard'

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Keys reach the checkout before all that scrolls, whose recommendations hold dozens of buttons.
  fromBottom: { flex: 1, flexDirection: 'column-reverse' },
  // Its shadow falls on what scrolls.
  sheet: { zIndex: 1 },
})

/** What the shopper is about to buy, and the way to pay for it. */
export function Basket() {
  const { basket, isComplete, isLoading, hasFailed, readAgain } = useBasketRecord()
  const notifyFailure = useNotifyFailure()
  const [editedId, setEditedId] = useState<string | null>(null)
  const [isRefreshing, setRefreshing] = useState(false)
  // Once something was added from here, new lines scroll themselves into view.
  const [followsNewLines, setFollowsNewLines] = useState(false)
  // While the basket is incomplete, the one on show may lack a card that has just been put on.
  useMemberCard(isComplete ? basket : undefined)
  useOnMount(() => openAtOnce())
  useOnMount(() => void trackViewBasket())
  useOnLateReturn(() => getStanding().readAt, readUnlessUnderWay)
  const followNewLines = () => setFollowsNewLines(true)

  const lines = present(basket?.items)
  const edited = lines.find(({ id }) => id === editedId) ?? null
  // The edit ends when its line goes, or the drawer would open again once that product is added anew.
  if (editedId !== null && !edited) setEditedId(null)
  const { message, remainingPercentage } = basket?.deliveryQualification ?? {}

  const refresh = async () => {
    setRefreshing(true)
    await readAgain()
    setRefreshing(false)
    if (getStanding().hasFailed) notifyFailure()
  }

  return (
    <Screen analyticsName="Basket" screenTestId="basket-screen">
      <OverlayStatus
        loading={isLoading}
        hasFailed={hasFailed && !basket}
        onRetry={readAgain}
        errorTestId="basket-error"
        loaderTestId="basket-list-overlay-loader"
      >
        <View style={styles.page}>
          {!!message && <DeliveryQualification message={message} percentage={remainingPercentage ?? 0} />}
          <View
            // Android's screen reader knows no modal views, and would go on beneath the drawer.
            importantForAccessibility={edited ? 'no-hide-descendants' : 'auto'}
            collapsable={false}
            style={styles.fromBottom}
          >
            {lines.length > 0 && (
              <View style={styles.sheet}>
                <CheckoutSheet total={basket?.total} />
              </View>
            )}
            <ScrollView
              // Begins at its top again, or an emptied basket would open further down than the word of it.
              key={lines.length > 0 ? 'filled' : 'empty'}
              scrollViewTestId="basket-scroll-view"
              avoidsKeyboard
              refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
            >
              {(scrollToLine) =>
                basket && lines.length > 0 ? (
                  <FilledBasket
                    basket={basket}
                    lines={lines}
                    scrollToLine={scrollToLine}
                    followsNewLines={followsNewLines}
                    onAdded={followNewLines}
                    onEdit={setEditedId}
                  />
                ) : (
                  !isLoading && (basket || !hasFailed) && <EmptyBasket onAdded={followNewLines} />
                )
              }
            </ScrollView>
          </View>
          <UpdateBasketDrawer
            productBasketData={edited}
            immutable={Boolean(edited) && edited?.id === basket?.charityDonation?.skuId}
            total={basket?.total ?? 0}
            onCloseDrawer={() => setEditedId(null)}
          />
        </View>
      </OverlayStatus>
    </Screen>
  )
}
