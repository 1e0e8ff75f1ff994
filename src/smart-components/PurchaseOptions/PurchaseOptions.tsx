/*
 * Lets the shopper switch a basket line between a subscription and a single delivery. A subscribed
 * line starts as a short summary with a Modify link, any other with the list of options open. A
 * choice goes from the list to a basket update, and tracking follows only once that has succeeded.
 * The subscription in the props remains the source of truth: when it changes, the view is set
 * again to match it.
 */
import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { trackSubscribe, trackUnsubscribe } from '@/analytics/tracking/browse'
import { NativeBasketFrequency as Frequency, NativeBasketPeriod as Period } from '@/backend/generated'
import type { NativeBasketItem } from '@/basket/basketState'
import {
  getCurrentFormattedSubscriptionValue,
  getCurrentSubscriptionValue,
  getDefaultSubscriptionValue,
} from '@/basket/subscriptionOptions'
import { useUpdateBasket } from '@/basket/useNativeBasketMutations'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { RowItem } from '@/components/RowItem/RowItem'
import { Text } from '@/components/Text/Text'
import { Pressable } from '@/platform/pressable'
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import {
  PurchaseOptionsList,
  PurchaseOptionValue,
  type PurchaseOptionsListProps,
} from './PurchaseOptionsList'

type Subscription = NativeBasketItem['subscription']

export type PurchaseOptionsProps = Pick<PurchaseOptionsListProps, 'benefits' | 'onPressSubscriptionInput'> & {
  skuId: string
  name: string
  subscription?: Subscription
  summaryContainerStyle?: StyleProp<ViewStyle>
}

/**
 * The summary gets all the props of its parent, but needs only these and the callback that opens
 * the options.
 */
type SummaryProps = Pick<PurchaseOptionsProps, 'name' | 'subscription' | 'summaryContainerStyle'> & {
  onModify(): void
}

const styles = StyleSheet.create({ frequency: { fontWeight: '600' } })

const everyText = (frequency: string) => translateTemplate`Set to deliver every ${frequency}`
const appliedLabel = (name: string) => translateTemplate`Subscribe & Save applied to basket item ${name}`
const appliedHint = (name: string, frequency: string) =>
  translateTemplate`Subscribe & Save applied to basket item ${name} to be delivered every ${frequency}`
const modifyHint = (name: string) =>
  translateTemplate`Will show you the options for subscribe & save for basket item ${name}`

/**
 * Both the text area and the link call onModify, so a press on either opens the options.
 */
function Summary({ name, subscription, summaryContainerStyle, onModify }: SummaryProps) {
  const frequency = getCurrentFormattedSubscriptionValue(subscription).label
  return (
    <RowItem rowItemTestId="purchase-options-summary" style={summaryContainerStyle}>
      {/* This is only a larger touch target. The keyboard and screen readers use the link beside it; the texts are
          still read. */}
      <Pressable accessible={false} focusable={false} onPress={onModify}>
        <Text fontStyle={FontStyle.SMALL} textTestId="purchase-options-text">
          {translateTemplate`Subscribe & Save`}
        </Text>
        <Text
          fontStyle={FontStyle.SMALL}
          textTestId="purchase-options-frequency-text"
          accessibilityLabel={appliedLabel(name)}
          accessibilityHint={appliedHint(name, frequency)}
          isReadWhole
          style={styles.frequency}
        >
          {everyText(frequency)}
        </Text>
      </Pressable>
      <FauxLink
        text={translateTemplate`Modify`}
        onPress={onModify}
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Tap to modify subscribe & save`}
        accessibilityHint={modifyHint(name)}
        hitSlop={{ top: 20, right: 20, bottom: 20, left: 20 }}
        fauxLinkTestId="purchase-options-modify-touchable"
      />
    </RowItem>
  )
}

/**
 * Finds the terms to subscribe with. Period and frequency fall back separately: with Months and a
 * frequency of None, Months is kept and only the frequency takes the default. None must not get
 * through, as it is the value that unsubscribe sends to end a subscription.
 */
const termsOf = (subscription: Subscription | undefined) => {
  const { period, frequency } = subscription ?? {}
  const usual = getDefaultSubscriptionValue()
  return {
    period: period && period !== Period.None ? period : usual.period,
    frequency: frequency && frequency !== Frequency.None ? frequency : usual.frequency,
  }
}

/**
 * Reduces a subscription to a string that is empty only if the line isn't subscribed, whatever
 * terms it may still carry. Strings compare by value, so a refetched basket with equal terms
 * doesn't count as a change, as a new object would.
 */
const signOf = (subscription: Subscription | undefined) =>
  subscription?.isSubscription ? `${subscription.period} ${subscription.frequency}` : ''

/** Makes a line of the basket a subscription or a single delivery. */
export function PurchaseOptions(props: PurchaseOptionsProps) {
  const { skuId, subscription } = props
  const { updateBasket, updateBasketStatus } = useUpdateBasket()
  const notifyFailure = useNotifyFailure()
  const sign = signOf(subscription)
  const [known, setKnown] = useState(sign)
  // Starts with the options open only for a line without a subscription.
  const [isExpanded, setExpanded] = useState(!sign)
  // Any change to the subscription, such as a new frequency, collapses the options to the summary of its new state.
  if (known !== sign) {
    // Setting state during rendering makes React render again at once, before the outdated view is
    // shown. The new sign must be stored here, or the condition would stay true and the rendering
    // would loop.
    setKnown(sign)
    setExpanded(!sign)
  }

  const subscribe = async () => {
    const terms = termsOf(subscription)
    // A rejected update leaves the method here, so nothing is tracked and the options stay open
    // for another try.
    await updateBasket([{ skuId, ...terms }])
    void trackSubscribe(skuId, terms.period, terms.frequency)
    // Needed if the line already had these terms: after Modify and a press on Subscribe the sign
    // stays the same, so the check during rendering wouldn't collapse the options.
    setExpanded(false)
  }
  // Sends None for both terms. The options stay open afterwards, as they are the normal view of a
  // line without a subscription.
  const unsubscribe = async () => {
    await updateBasket([{ skuId, period: Period.None, frequency: Frequency.None }])
    void trackUnsubscribe(skuId)
  }
  // The promise is returned so that the list can show the pressed option until the change is done.
  // A failure of either change ends in the notification, after which the list shows the actual
  // state again.
  const choose = (option: PurchaseOptionValue) =>
    (option === PurchaseOptionValue.SUBSCRIBE ? subscribe() : unsubscribe()).catch(notifyFailure)

  // This return has to stay below the hooks, which React needs to run in the same order in both
  // views.
  if (!isExpanded) return <Summary {...props} onModify={() => setExpanded(true)} />
  return (
    <View testID="purchase-options-options">
      <OverlayLoader
        loading={updateBasketStatus === AsyncStatus.LOADING}
        opacity={0.4}
        overlayLoaderTestId="purchase-options-loader"
      >
        <PurchaseOptionsList
          benefits={props.benefits}
          selectedSubscriptionValue={sign ? getCurrentSubscriptionValue(subscription).label : undefined}
          onPressSubscriptionInput={props.onPressSubscriptionInput}
          onPressOption={choose}
        />
      </OverlayLoader>
    </View>
  )
}
