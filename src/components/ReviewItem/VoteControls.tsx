/*
 * Draws a thumbs-up and a thumbs-down link, each only when its count is a number, and keeps the
 * vote in local state. A press goes through `press`, which stores the vote before it calls the
 * handler, so the filled icon and the raised count do not wait for the backend. While `cast` is
 * set both links are disabled; a failing handler clears it, which makes voting possible again.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FauxLink } from '../FauxLink/FauxLink'
import { ThumbsDownIcon } from '../icons/ThumbsDownIcon'
import { ThumbsUpIcon } from '../icons/ThumbsUpIcon'

/**
 * UP is 0 and so falsy: compare a vote with `===` and do not test it for truth.
 */
export const VoteType = { UP: 0, DOWN: 1 } as const
export type VoteType = (typeof VoteType)[keyof typeof VoteType]

type VoteControlsProps = {
  /** Without its count a vote is not offered. */
  positiveFeedbackCount?: number | null
  negativeFeedbackCount?: number | null
  /** When one fails, the vote is taken back. */
  onUpvote?: () => unknown
  onDownvote?: () => unknown
  upvoteSupplementaryText?: string
  downvoteSupplementaryText?: string
  upvoteA11yLabel?: string
  upvoteA11yHint?: string
  downvoteA11yLabel?: string
  downvoteA11yHint?: string
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexShrink: 1,
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.S,
  },
})

/** Lets the shopper vote on whether something was helpful. There is one vote, which cannot be changed. */
export function VoteControls(props: VoteControlsProps) {
  const { positiveFeedbackCount: ups, negativeFeedbackCount: downs, onUpvote, onDownvote } = props
  // Undefined until there is a vote, and again after a failed one.
  const [cast, setCast] = useState<{ vote: VoteType; count: number }>()
  const green = useColour(Colours.INTERACTIVE)
  const red = useColour(ERROR_TEXT)
  const isUp = cast?.vote === VoteType.UP
  const isDown = cast?.vote === VoteType.DOWN

  const press = (vote: VoteType, count: number, onVote: () => unknown) => {
    // The async wrapper turns a handler that throws at once into a rejection, and accepts one that
    // returns no promise, so one `catch` covers them all.
    const act = async () => onVote()
    // With 4 votes this stores 5. `shown` takes the larger of this and the prop, so a refreshed
    // prop of 5 still shows 5 and not 6, while 7 shows 7.
    setCast({ vote, count: count + 1 })
    act().catch(() => setCast(undefined))
  }
  // The count from the backend may already include the shopper's vote.
  const shown = (count: number, isMine: boolean) => `(${isMine ? Math.max(count, cast?.count ?? 0) : count})`
  return (
    <View style={styles.row}>
      {typeof ups === 'number' && (
        <FauxLink
          fauxLinkTestId="vote-controls-upvote-button"
          text={`${props.upvoteSupplementaryText ?? ''} ${shown(ups, isUp)}`}
          icon={<ThumbsUpIcon color={green} filled={isUp} />}
          accessibilityRole="button"
          accessibilityLabel={props.upvoteA11yLabel}
          accessibilityHint={props.upvoteA11yHint}
          disabled={Boolean(cast) || !onUpvote}
          onPress={() => onUpvote && press(VoteType.UP, ups, onUpvote)}
        />
      )}
      {typeof downs === 'number' && (
        <FauxLink
          fauxLinkTestId="vote-controls-downvote-button"
          text={`${props.downvoteSupplementaryText ?? ''} ${shown(downs, isDown)}`}
          textStyle={{ color: red }}
          icon={<ThumbsDownIcon color={red} filled={isDown} />}
          accessibilityRole="button"
          accessibilityLabel={props.downvoteA11yLabel}
          accessibilityHint={props.downvoteA11yHint}
          disabled={Boolean(cast) || !onDownvote}
          onPress={() => onDownvote && press(VoteType.DOWN, downs, onDownvote)}
        />
      )}
    </View>
  )
}
