import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackViewBasket } from '@/analytics/tracking/basket'
import { useBasketRecord } from '@/basket/basketState'
import { getBasketStatus, openBasketNow } from '@/basket/currentBasket'
import { useFreshBasket } from '@/basket/useFreshBasket'
import { DeliveryQualification } from '@/components/DeliveryQualification/DeliveryQualification'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverApp } from '@/components/OverApp/OverApp'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { useIsLow } from '@/platform/size'
import { BasketHeader } from '@/smart-components/Basket/BasketHeader'
import { CheckoutSheet } from '@/smart-components/CheckoutSheet/CheckoutSheet'
import { UpdateBasketDrawer } from '@/smart-components/UpdateBasket/UpdateBasketDrawer/UpdateBasketDrawer'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { EmptyBasket } from './components/EmptyBasket'
import { FilledBasket } from './components/FilledBasket'
import { useMemberCard } from './useMemberCard'
import { useTellIfGone } from './useTellIfGone'

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The order is reversed so that the keyboard reaches the checkout button before the dozens of recommendations.
  fromBottom: { flex: 1, flexDirection: 'column-reverse' },
  // Raised, so that its shadow falls on the scrolling content.
  sheet: { zIndex: 1 },
})

/** Shows the basket's lines and totals, and leads to the checkout. */
export function Basket() {
  const { basket, isComplete, isLoading, hasFailed, readAgain } = useBasketRecord()
  const notifyFailure = useNotifyFailure()
  const isLow = useIsLow()
  const [editedId, setEditedId] = useState<string | null>(null)
  const [isRefreshing, setRefreshing] = useState(false)
  // The line of a product that was added from this screen scrolls into view. Others may come by themselves.
  const [addedId, setAddedId] = useState<string>()
  // An incomplete basket may be missing a loyalty card that has just been added.
  useMemberCard(isComplete ? basket : undefined)
  useOnMount(() => openBasketNow())
  useOnMount(() => void trackViewBasket())
  useFreshBasket()
  useTellIfGone(basket)

  const lines = present(basket?.items)
  const edited = lines.find(({ id }) => id === editedId) ?? null
  // Editing ends when the line is removed, or the drawer would reopen once that product is added again.
  if (editedId !== null && !edited) setEditedId(null)
  const { message, remainingPercentage } = basket?.deliveryQualification ?? {}

  const refresh = async () => {
    setRefreshing(true)
    await readAgain()
    setRefreshing(false)
    if (getBasketStatus().hasFailed) notifyFailure()
  }

  // On a short screen these scroll with the basket, as does the header.
  const delivery = !!message && (
    <DeliveryQualification message={message} percentage={remainingPercentage ?? 0} />
  )
  const checkout = lines.length > 0 && (
    <CheckoutSheet boxShadow={!isLow} total={basket?.total} isCovered={Boolean(edited)} />
  )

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
          {!isLow && delivery}
          <View style={styles.fromBottom}>
            {!isLow && checkout && <View style={styles.sheet}>{checkout}</View>}
            <ScrollView
              // The key resets the scroll position, or an emptied basket would be scrolled past its "empty" message.
              key={lines.length > 0 ? 'filled' : 'empty'}
              scrollViewTestId="basket-scroll-view"
              avoidsKeyboard
              refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
            >
              {(scrollToLine) => (
                <>
                  {isLow && <BasketHeader />}
                  {isLow && delivery}
                  {basket && lines.length > 0 ? (
                    <FilledBasket
                      basket={basket}
                      lines={lines}
                      checkout={isLow && checkout}
                      scrollToLine={scrollToLine}
                      addedId={addedId}
                      onAdded={setAddedId}
                      onEdit={setEditedId}
                    />
                  ) : (
                    !isLoading && (basket || !hasFailed) && <EmptyBasket onAdded={setAddedId} />
                  )}
                </>
              )}
            </ScrollView>
          </View>
          <OverApp>
            <UpdateBasketDrawer
              productBasketData={edited}
              immutable={Boolean(edited) && edited?.id === basket?.charityDonation?.skuId}
              total={basket?.total ?? 0}
              onCloseDrawer={() => setEditedId(null)}
            />
          </OverApp>
        </View>
      </OverlayStatus>
    </Screen>
  )
}
