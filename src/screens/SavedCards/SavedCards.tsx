/*
 * Shows the shopper's payment cards, preferred card first, and lets the shopper add, remove or
 * prefer one. The backend's list is the single source: every change ends with a refetch, and that
 * list also decides whether a change whose request failed took effect after all. Both removing and
 * preferring go through change, while adding opens the payment sheet, whose outcomes lead to a
 * refetch as well. Because the shopper may leave the page or sign out during a request, both are
 * checked again after waiting.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import Animated, { LinearTransition, SlideInLeft, SlideOutRight } from 'react-native-reanimated'
import { isRequestRefused } from '@/backend/failures'
import { getShopperGeneration } from '@/backend/session'
import { usePaymentsDropIn } from '@/checkout/paymentSheet/usePaymentsDropIn'
import { useAlert } from '@/components/Alert/AlertContext'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { CardDetails } from '@/components/CardDetails/CardDetails'
import { CreditCardIcon } from '@/components/icons/CreditCardIcon'
import { PlusIcon } from '@/components/icons/PlusIcon'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { NoResults } from '@/components/NoResults/NoResults'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { Retry } from '@/components/Retry/Retry'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { Text } from '@/components/Text/Text'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useOnLeave } from '@/navigation/service/useOnLeave'
import { useRegionConfig } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { Colours } from '@/theme/colours'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { present } from '@/utils/present'
import { CardsLoading } from './components/CardsLoading'
import { sortByPreferred } from './sortByPreferred'
import { readCards, useSavedPaymentMethods, type StoredPaymentMethod } from './useSavedPaymentMethods'

const styles = StyleSheet.create({
  list: { ...formColumn, padding: SPACING_OUTSIDE },
  add: { flexDirection: 'row', gap: Spacing.S },
})

/** This array is a constant, because the payment sheet refetches its methods whenever it gets a new one. */
const cardsOnly = ['scheme']

const NOTICE_TIMEOUT = 5000

const NoCards = () => (
  <NoResults
    noResultsTestId="my-saved-cards-no-results"
    Icon={CreditCardIcon}
    title={translateTemplate`No payment cards`}
    text={translateTemplate`Add a card to pay faster next time`}
  />
)

/** The payment cards of the shopper's account. */
export function Cards() {
  const { remove, preferred, cards } = useSavedPaymentMethods()
  const { currency = '' } = useRegionConfig().regionConfig
  const { notify } = useInAppNotification()
  // A function, not a flag, so code that has been waiting can ask for the current state.
  const isOnScreen = useFocusCheck()
  // The alerts name a card, which must not stay readable after a sign-out.
  useOnLeave(useAlert().closeAlert)
  // Keyed by card id, so several cards can be busy at once without ending each other's loader.
  const [busy, setBusy] = useState<Record<string, boolean>>({})
  const [isOpening, setOpening] = useState(false)
  const list = cards.storedPaymentMethods
  // A list can exist together with an error, after a refetch failed. The old cards then stay
  // visible under a retry message, and the full error page is kept for when there is no list at
  // all.
  const hasFailed = !cards.loading && (!list || Boolean(cards.error))

  const fail = (message: string) => notify({ message, variant: 'error', timeout: NOTICE_TIMEOUT })
  /** Perhaps only the response was lost. The card is saved then, and a retry would add it twice. */
  const findAdded = async () => {
    const now = await cards.refetch()
    // A longer list proves that the card was saved. With 2 cards before, 3 now means silence and 2
    // means a notice. If the refetch gives nothing, no notice is shown, since the outcome is
    // unknown.
    if (now && (!list || now.length <= list.length)) fail(translateTemplate`Failed to add new payment method`)
  }

  const dropIn = usePaymentsDropIn({
    checkoutId: '',
    allowSavedCards: false,
    amount: '0',
    isSubscription: false,
    currency,
    includePaymentTypes: cardsOnly,
    // A reported failure is not taken at its word; findAdded compares the lists first.
    onFailure: () => void findAdded(),
    onPending: () => void cards.refetch(),
    onSuccess: () => void cards.refetch(),
  })

  // Runs one operation on a card and reports failure only as far as it is certain. isDone gets the
  // card from the new list, or undefined if it is no longer there: a removal is done when it is
  // undefined, a preference when the card is marked preferred.
  const change = async (
    cardId: string,
    operation: (id: string) => Promise<unknown>,
    isDone: (card: StoredPaymentMethod | undefined) => boolean,
    failure: string,
  ) => {
    // Builds on the latest marks rather than those of this render, so two overlapping changes do
    // not erase each other's.
    const mark = (isBusy: boolean) => setBusy((marks) => ({ ...marks, [cardId]: isBusy }))
    mark(true)
    // Must be read before the operation starts, or a change of shopper during the request would go
    // unnoticed.
    const generation = getShopperGeneration()
    // Turns a rejection into a value so that the steps below run either way. The wrapping object
    // keeps it truthy even if the reason itself is empty.
    const failed = await operation(cardId).then(
      () => null,
      (reason: unknown) => ({ reason }),
    )
    // The next shopper has other cards.
    const isOther = () => generation !== getShopperGeneration()
    if (isOther()) return
    // Perhaps only the response was lost, so the refetched list decides. Without one, the page offers another try, but
    // the shopper may have left it.
    const now = (await cards.refetch()) ?? (failed && !isOnScreen() ? await readCards() : undefined)
    // Asked a second time, because the shopper may also have changed while the cards were being
    // read.
    if (isOther()) return
    // With a list, the card's state decides. Without one, the change counts as undone if the
    // backend refused it or the shopper has left the page. After a timeout with the page still
    // open, isUndone is false and the page's retry speaks for itself.
    const isUndone = now
      ? !isDone(now.find((card) => card.cardId === cardId))
      : isRequestRefused(failed?.reason) || !isOnScreen()
    // Both are needed: an operation that succeeded gives no notice, even if the new list does not
    // show its effect yet.
    if (failed && isUndone) fail(failure)
    mark(false)
  }

  // Opens the payment sheet, loading its methods first if they are not there yet. This also makes
  // a second press work after the first load failed.
  const add = async () => {
    setOpening(true)
    const methods = dropIn.paymentMethods ?? (await dropIn.refetch())
    setOpening(false)
    // Loading may have taken a while, and the sheet must not open over another page.
    if (!isOnScreen()) return
    // A sheet that could not be opened is reported in the same way as missing methods.
    if (!methods || !dropIn.show(methods)) fail(translateTemplate`Failed to add new payment method`)
  }

  return (
    <Screen analyticsName="My Saved Payments" screenTestId="my-saved-cards-screen">
      <OverlayError
        showError={hasFailed && !list}
        overlayErrorTestId="my-saved-cards-error"
        onPressCta={() => void cards.refetch()}
      >
        {!list && cards.loading && <CardsLoading />}
        {list && (
          <ScrollView contentContainerStyle={styles.list}>
            {hasFailed && (
              <Retry
                message={translateTemplate`Something went wrong`}
                onRetryPressed={() => void cards.refetch()}
              />
            )}
            {!list.length && !hasFailed && <NoCards />}
            {[...list].sort(sortByPreferred).map((card, index) => {
              // A card without an id gets an empty string here, and the row's key then falls back
              // to its position.
              const cardId = card.cardId ?? ''
              const variant = card.preferred ? 'preferred' : 'default'
              return (
                <Animated.View
                  key={cardId || index}
                  entering={SlideInLeft.delay(50 * index)
                    .springify()
                    .damping(15)}
                  exiting={SlideOutRight}
                  layout={LinearTransition.springify()}
                >
                  <Card variant={variant}>
                    <CardDetails
                      last4Digits={card.lastFour ?? ''}
                      expiry={present([card.expiryMonth, card.expiryYear]).join('/')}
                      brand={card.brand ?? ''}
                      variant={variant}
                      loading={busy[cardId] ?? false}
                      onRemove={() =>
                        void change(
                          cardId,
                          remove[0],
                          (left) => !left,
                          translateTemplate`Failed to remove payment method`,
                        )
                      }
                      onPress={() =>
                        void change(
                          cardId,
                          preferred[0],
                          (chosen) => Boolean(chosen?.preferred),
                          translateTemplate`Failed to update preferred payment method`,
                        )
                      }
                    />
                  </Card>
                </Animated.View>
              )
            })}
          </ScrollView>
        )}
      </OverlayError>
      <SheetContainer boxShadow>
        <Button
          type="primary"
          touchableTestId="cards-add-new-button"
          showLoader={isOpening}
          accessibilityLabel={translateTemplate`Add card`}
          onPress={() => void add()}
          style={styles.add}
        >
          <PlusIcon size={20} color={Colours.WHITE} filled />
          <Text textTestId="cards-add-new-button" fontStyle={FontStyle.BUTTON} display="light">
            {translateTemplate`Add card`}
          </Text>
        </Button>
      </SheetContainer>
    </Screen>
  )
}

/**
 * Draws the cards only once there is a user, whose id serves as the key. A different id makes
 * React mount a new Cards, so busy marks and other state start afresh.
 */
export function CardsWithAuth() {
  const { user } = useAuthentication()
  // The key discards one shopper's cards before the next shopper sees the screen.
  return <IsAuthenticated>{user && <Cards key={user.id} />}</IsAuthenticated>
}
