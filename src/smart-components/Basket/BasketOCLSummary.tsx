/*
 * Shows one of two boxes: the loyalty card on the basket with a button to remove it, or an
 * accordion with a field to add one. The card number and status in the props alone make that
 * choice, so after a removal the box changes only when new props arrive. Both boxes build their
 * sentence about points from the same pieces and leave it out at zero points. Removing a card and
 * opening or closing the accordion are tracked.
 */
import { ActivityIndicator, View } from 'react-native'
import {
  trackExpandOclAccordion,
  trackShrinkOclAccordion,
  trackTapOclCardRemove,
} from '@/analytics/tracking/basket'
import { useRemoveOCLCard } from '@/basket/useNativeBasketMutations'
import { Accordion } from '@/components/Accordion/Accordion'
import { BinIcon } from '@/components/icons/BinIcon'
import { ChevronDownIcon } from '@/components/icons/ChevronDownIcon'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour, useStyles } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'
import { OCLInput } from '../OCL/OCLInput/OCLInput'
import { summarySheet } from './summaryStyles'
import { Sentence } from './Sentence'

/** The states of a loyalty card on a basket. */
export const NativeBasketOCLCardStatus = { ACTIVE: 'ACTIVE', SUCCESS: 'SUCCESS', REMOVED: 'REMOVED' } as const

/**
 * Number and status work together: the card counts as applied only if the number is not empty and
 * the status is not REMOVED. A null or missing status therefore still shows the card.
 */
export type BasketOCLSummaryProps = {
  /** The points that the order earns. */
  rewardPoints: number
  /**
   * Empty if there is no card; the status is then ignored.
   */
  oclCardNumber: string
  /** A `NativeBasketOCLCardStatus`; any but REMOVED counts as on the basket. */
  oclCardStatus?: string | null
}

/**
 * Label and hint carry the card number, because the button itself shows only a bin icon and has no
 * text to read out.
 */
const removeLabel = (number: string) =>
  translateTemplate`Remove Orchard Club card number ${number} from your basket`
const removeHint = (number: string) => translateTemplate`Tap to remove Orchard Club card number ${number}`
/**
 * One whole sentence for screen readers, with its own template for a single point. It is not
 * called with zero, as `MissingCard` then gives no hint.
 */
const addHint = (points: number) =>
  points === 1
    ? translateTemplate`Add your OCL card to get ${points} point on this order`
    : translateTemplate`Add your OCL card to get ${points} points on this order`
/**
 * The leading space belongs to the text. `Sentence` joins its parts without adding spaces, so "You
 * will collect ", 20 and " points on this order" need their own.
 */
const pointsOnOrder = (points: number) =>
  points === 1 ? translateTemplate` point on this order` : translateTemplate` points on this order`

/**
 * Holds the request state in a component of its own, so that only the button gives way to the
 * spinner while the title and points stay.
 */
function RemoveCard({ number }: { number: string }) {
  const { removeOCLCard, removeOCLCardStatus } = useRemoveOCLCard()
  const notifyFailure = useNotifyFailure()
  const colour = useColour(Colours.INTERACTIVE)
  // Tracking is not awaited, so it cannot delay the removal. A failed removal ends in a
  // notification instead of an unhandled rejection.
  const remove = () => {
    void trackTapOclCardRemove()
    removeOCLCard(number).catch(notifyFailure)
  }
  // Stands after the hooks, since React needs them called in the same order on each render. While
  // the spinner replaces the button, a second press is impossible.
  if (removeOCLCardStatus !== AsyncStatus.IDLE)
    return <ActivityIndicator testID="basket-ocl-summary-remove-activity-indicator" color={colour} />
  // `hitSlop` extends the touch area of the 26 point icon by 10 on each side, to 46.
  return (
    <Touchable
      touchableTestId="basket-ocl-summary-remove-link"
      accessibilityRole="button"
      accessibilityLabel={removeLabel(number)}
      accessibilityHint={removeHint(number)}
      onPress={remove}
      hitSlop={10}
    >
      <BinIcon size={26} color={colour} />
    </Touchable>
  )
}

/**
 * At zero points the title stands alone, without "You will collect 0 points on this order".
 */
function AppliedCard({ rewardPoints, oclCardNumber }: BasketOCLSummaryProps) {
  const styles = useStyles(summarySheet)
  return (
    <View testID="basket-ocl-summary" style={[styles.box, styles.row]}>
      <View style={styles.title}>
        <Text fontStyle={FontStyle.HEADING_FIVE} textTestId="basket-ocl-summary-card-applied-title">
          {translateTemplate`Orchard Club card applied`}
        </Text>
        {rewardPoints !== 0 && (
          <Sentence
            before={translateTemplate`You will collect `}
            number={rewardPoints}
            after={pointsOnOrder(rewardPoints)}
            numberTestId="basket-ocl-summary-card-applied-points"
          />
        )}
      </View>
      <RemoveCard number={oclCardNumber} />
    </View>
  )
}

/**
 * Zero points drop both the visible sentence and the spoken hint. `onSelect` receives the new
 * state, so true is tracked as opening and false as closing; `void` discards the tracking result.
 */
function MissingCard({ rewardPoints }: Pick<BasketOCLSummaryProps, 'rewardPoints'>) {
  const styles = useStyles(summarySheet)
  const colour = useColour(Colours.INTERACTIVE)
  const id = 'basket-ocl-summary-accordion-ocl'
  return (
    <Accordion.Item
      accordionItemTestId={id}
      containerStyle={styles.box}
      contentContainerStyle={styles.content}
      onSelect={(isExpanded) => void (isExpanded ? trackExpandOclAccordion() : trackShrinkOclAccordion())}
      icon={<ChevronDownIcon size={28} color={colour} svgTestID={`${id}-icon`} />}
      title={
        <>
          <Text
            fontStyle={FontStyle.HEADING_FIVE}
            textTestId={`${id}-title`}
            accessibilityLabel={translateTemplate`Add your OCL card`}
            accessibilityHint={rewardPoints !== 0 ? addHint(rewardPoints) : undefined}
          >
            {translateTemplate`Add Orchard Club card`}
          </Text>
          {rewardPoints !== 0 && (
            <Sentence
              before={translateTemplate`You could collect `}
              number={rewardPoints}
              after={pointsOnOrder(rewardPoints)}
            />
          )}
        </>
      }
    >
      <OCLInput buttonType="primary" />
    </Accordion.Item>
  )
}

/** Shows whether an Orchard Club card is on the basket, and the points that it earns. */
export const BasketOCLSummary = (props: BasketOCLSummaryProps) =>
  props.oclCardNumber && props.oclCardStatus !== NativeBasketOCLCardStatus.REMOVED ? (
    <AppliedCard {...props} />
  ) : (
    <MissingCard rewardPoints={props.rewardPoints} />
  )
