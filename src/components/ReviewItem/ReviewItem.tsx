/*
 * Lays out one review with its author, text, report link, vote controls and date. The handlers
 * come from the parent and take the review's id, which the item fills in before passing them down,
 * so the controls below need not know it. A handler's return value is passed on as well, which
 * lets the report link notice a failure. Reporting swaps the link for a confirmation that is also
 * announced.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { DateLabel } from '../DateLabel/DateLabel'
import { Divider } from '../Divider/Divider'
import { WarningTriangleIcon } from '../icons/WarningTriangleIcon'
import { StarRating } from '../StarRating/StarRating'
import { Text } from '../Text/Text'
import { OneTimeFauxLink } from './OneTimeFauxLink'
import { VoteControls } from './VoteControls'

/** A handler receives the review's id. If it fails, the visible effect of the press is undone. */
type Handler = (reviewId: string) => unknown

export type ReviewItemProps = {
  reviewId: string
  /**
   * Zero or less hides the stars, and the header then shows only the name.
   */
  rating: number
  reviewText?: string | null
  title?: string | null
  submissionTime?: string | null
  /**
   * Null, undefined and an empty string all show as the translated "Anonymous".
   */
  nickName?: string | null
  /**
   * This and the negative count are passed on unchanged, so null and undefined reach the vote
   * controls.
   */
  totalPositiveFeedbackCount?: number | null
  totalNegativeFeedbackCount?: number | null
  onUpvote?: Handler
  onDownVote?: Handler
  /**
   * If it returns a promise that rejects, the link comes back. Without a handler nothing can fail,
   * so the confirmation stays after a press.
   */
  onReportReview?: Handler
}

/**
 * The header and meta rows wrap, so a long nickname or large text moves its neighbour to the next
 * line instead of squeezing it.
 */
const styles = StyleSheet.create({
  container: { paddingBottom: Spacing.M },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.M,
    marginBottom: Spacing.S,
  },
  title: { marginBottom: Spacing.S },
  report: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: Spacing.M },
  meta: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    marginTop: Spacing.M,
    marginBottom: Spacing.S,
  },
  time: { color: Colours.MEDIUM_GREY },
})

/**
 * A component of its own, so that `useAnnouncement` runs only once the confirmation is mounted.
 * Called in `ReviewItem`, the hook would run for every review, reported or not.
 */
function Reported() {
  const text = translateTemplate`You reported this review`
  useAnnouncement(text)
  return (
    <Text fontStyle={FontStyle.SMALL} textTestId="review-reported-text" accessibilityLiveRegion="polite">
      {text}
    </Text>
  )
}

/** Shows one product review. It is memoised by hand, so that loading another page renders only the new rows. */
export const ReviewItem = memo(function ReviewItem(props: ReviewItemProps) {
  // The memo compares props shallowly, so a parent has to keep the handlers' identities stable.
  // Handlers created anew on each of its renders would make every row render again.
  const { reviewId, onUpvote, onDownVote, onReportReview } = props
  // Shared by the report link's text and icon, so that the two match.
  const red = useColour(ERROR_TEXT)
  // The arrow functions must return the handler's result. Otherwise a rejected promise would never
  // reach `OneTimeFauxLink`, and a failed report would still look done. The `!!` before the title
  // and text matters too: a bare `&&` would yield an empty string inside a `View`, where React
  // Native does not allow text.
  return (
    <View testID="review-item-container" style={styles.container}>
      <View style={styles.header}>
        {props.rating > 0 && (
          <StarRating starRatingTestID="review-item-rating" rating={props.rating} size={16} />
        )}
        <Text fontStyle={FontStyle.SMALL} textTestId="review-item-nickname">
          {props.nickName || translateTemplate`Anonymous`}
        </Text>
      </View>
      {!!props.title && (
        <Text fontStyle={FontStyle.MEDIUM} textTestId="review-item-title" style={styles.title}>
          {props.title}
        </Text>
      )}
      {!!props.reviewText && <Text textTestId="review-item-text">{props.reviewText}</Text>}
      <View style={styles.report}>
        <OneTimeFauxLink
          fauxLinkTestId="review-report-review-button"
          text={translateTemplate`Report`}
          fontStyle={FontStyle.SMALL}
          textStyle={{ color: red }}
          icon={<WarningTriangleIcon color={red} />}
          accessibilityRole="button"
          accessibilityLabel={translateTemplate`Button to report this review`}
          accessibilityHint={translateTemplate`Tap to report this review`}
          onPress={() => onReportReview?.(reviewId)}
          fallback={<Reported />}
        />
      </View>
      <View style={styles.meta}>
        <VoteControls
          positiveFeedbackCount={props.totalPositiveFeedbackCount}
          negativeFeedbackCount={props.totalNegativeFeedbackCount}
          onUpvote={() => onUpvote?.(reviewId)}
          onDownvote={() => onDownVote?.(reviewId)}
          upvoteSupplementaryText={translateTemplate`Useful`}
          downvoteSupplementaryText={translateTemplate`Not useful`}
          upvoteA11yLabel={translateTemplate`Button to vote this review as useful`}
          upvoteA11yHint={translateTemplate`Tap to vote this review as useful`}
          downvoteA11yLabel={translateTemplate`Button to vote this review as not useful`}
          downvoteA11yHint={translateTemplate`Tap to vote this review as not useful`}
        />
        <DateLabel friendly fontStyle={FontStyle.SMALL} textTestId="review-item-time" style={styles.time}>
          {props.submissionTime}
        </DateLabel>
      </View>
      <Divider />
    </View>
  )
})
