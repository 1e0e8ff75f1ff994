/*
 * Draws a product's reviews as a list of two sections: a rating summary, then the reviews under a
 * header of search, sort and filter controls. The paged list from createReviewList holds the
 * shopper's choice and the loaded items; the controls change it through choose, a pull calls
 * refresh, and reaching the end calls loadMore. A vote is sent first, and the counts that come
 * back are then patched into the loaded row, so no page has to be read again. Without items both
 * sections vanish and the empty component draws the same controls, so a search without hits can
 * still be changed.
 */
import { useRef, useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { useGetCmsResourcesQuery } from '@/backend/documents/GetCMSResources.generated'
import { useGetProsAndConsQuery } from '@/backend/documents/GetProsAndCons.generated'
import { ReviewsFilterOption, type ReviewsSortOption } from '@/backend/generated'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { NextPage } from '@/components/ListLoadingIndicator/NextPage'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { ReviewItem } from '@/components/ReviewItem/ReviewItem'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { ReviewHelpfulnessVote } from '@/products/reviewHelpfulnessVote'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { present } from '@/utils/present'
import { usePagedList } from '@/utils/usePagedList'
import { reportReview, voteOnReview } from '../judgeReview'
import { percentDistribution } from '../reviewFigures'
import { createReviewList, type Review, type ReviewsResult } from '../reviewList'
import { EmptyReviews } from './EmptyReviews'
import { Rating } from './Rating'
import type { Side } from './FeatureChips'
import { ReviewControls, type ChosenFeature, type ReviewControlsProps } from './ReviewControls'

/**
 * Positions in the sections array below, not keys. Scrolling goes by position, so a section added
 * or moved there must be renumbered here.
 */
export const ReviewListSection = { RATING_SUMMARY: 0, REVIEW_ITEMS: 1 } as const

/**
 * The two kinds of row share one list and are told apart by whether the key 'review' is present,
 * so a summary row must not get a key of that name.
 */
type Row = { summary: ReviewsResult } | { review: Review }
type Section = { key: string; data: Row[] }

type ReviewListProps = { productId: string; rating: number | null | undefined }

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  list: { paddingHorizontal: SPACING_OUTSIDE, paddingVertical: SPACING_OUTSIDE, flexGrow: 1 },
})

const disclaimerText = () =>
  translateTemplate`The subjective customer reviews below are only moderated for offensive content. They are no medical or health advice and should not be relied on as such. Fernhall does not endorse them. Please ask a health professional about your health, and whether a product suits you. Products are not medicinal unless stated otherwise.`

/** Lists a product's reviews, with the controls to search, sort, vote on and report them. */
export function ReviewList({ productId, rating }: ReviewListProps) {
  // The items come from all pages loaded so far, while result carries what the backend says about
  // the reviews as a whole, such as the statistics.
  const { list, result, items, choice, isLoading, hasFailed, nextPage } = usePagedList(() =>
    createReviewList(productId),
  )
  const { countryCode } = useLocalisation().locales
  // While the query is skipped, mentioned stays undefined and so do both feature lists. Otherwise
  // a cached answer is shown at once and the network's answer replaces it.
  const { data: mentioned, loading: areFeaturesLoading } = useGetProsAndConsQuery({
    variables: { productId },
    skip: !productId || countryCode === StoreCountry.NL,
    fetchPolicy: 'cache-and-network',
  })
  const { data: texts } = useGetCmsResourcesQuery()
  const notifyFailure = useNotifyFailure()
  // Kept beside the list's own choice, which holds just review ids and cannot tell which chip they
  // came from.
  const [chosen, setChosen] = useState<ChosenFeature>()
  const scroller = useRef<SectionList<Row, Section>>(null)

  const features = { pros: mentioned?.prosAndCons?.pros, cons: mentioned?.prosAndCons?.cons }

  // Narrows the list to the reviews that mention the feature, by their ids. Tapping the chosen
  // chip again clears the mark and sends an empty id array, which is also the list's starting
  // value. Example: with "Taste" chosen among the pros, a second tap on it gives isTakenBack true,
  // entry undefined and reviewsIds [].
  const chooseFeature = (side: Side, feature: string) => {
    // The side is compared too, because the same feature may be mentioned both as a pro and as a
    // con.
    const isTakenBack = chosen?.side === side && chosen.feature === feature
    const entry = isTakenBack ? undefined : present(features[side]).find((one) => one.feature === feature)
    setChosen(isTakenBack ? undefined : { side, feature })
    void list.choose({ reviewsIds: entry?.reviews ?? [] })
  }

  /** Shows a failure message, and still rejects so that the review's row can react. */
  const notifyingFailure = async <T,>(judgement: Promise<T>) => {
    // This catch forms a branch of its own. The original promise is what gets returned, so the
    // caller still sees the rejection.
    judgement.catch(notifyFailure)
    return judgement
  }
  const vote = async (reviewId: string, kind: ReviewHelpfulnessVote) => {
    // A rejection leaves the function here, so a failed vote does not touch the counts on screen.
    const counted = await notifyingFailure(voteOnReview(reviewId, kind))
    // Replaces the one matching review with a copy and hands back the others as they are. A count
    // missing from the answer keeps its old value: with 4 and 1 shown and an answer of 5 and null,
    // the row shows 5 and 1.
    list.update((review) =>
      review.id === reviewId
        ? {
            ...review,
            totalPositiveFeedbackCount:
              counted.totalPositiveFeedbackCount ?? review.totalPositiveFeedbackCount,
            totalNegativeFeedbackCount:
              counted.totalNegativeFeedbackCount ?? review.totalNegativeFeedbackCount,
          }
        : review,
    )
  }
  const upvote = (reviewId: string) => vote(reviewId, ReviewHelpfulnessVote.POSITIVE)
  const downvote = (reviewId: string) => vote(reviewId, ReviewHelpfulnessVote.NEGATIVE)
  const report = (reviewId: string) => notifyingFailure(reportReview(reviewId))

  const refresh = async () => {
    // A failed refresh is told by the resolved value, not by a rejection, so it has to be checked
    // here.
    const isFresh = await list.refresh()
    if (!isFresh) notifyFailure()
  }

  const controls: Omit<ReviewControlsProps, 'result'> = {
    features,
    areFeaturesLoading,
    chosen,
    onChooseFeature: chooseFeature,
    search: choice.search ?? '',
    onSearch: (search) => void list.choose({ search }),
    // An empty value from the picker is ignored, so the list keeps its order. The cast is not
    // checked at run time; the control must offer values of the enum.
    onSort: (sort) => void (sort && list.choose({ sort: sort as ReviewsSortOption })),
    onFilter: (filter) => void (filter && list.choose({ filter: filter as ReviewsFilterOption })),
  }

  // Tells the empty state whether the shopper's own choice may have hidden the reviews. The sort
  // order is left out, since it hides nothing.
  const isNarrowed =
    Boolean(choice.search || choice.reviewsIds?.length) || choice.filter !== ReviewsFilterOption.All

  // An empty array, rather than two empty sections, is what makes SectionList draw its
  // ListEmptyComponent.
  const sections: Section[] = items.length
    ? [
        { key: 'summary', data: [{ summary: result ?? {} }] },
        { key: 'reviews', data: items.map((review) => ({ review })) },
      ]
    : []
  // Item 0 of a section is its header for React Native, so this brings the controls into view and
  // not the first review.
  const toControls = { sectionIndex: ReviewListSection.REVIEW_ITEMS, itemIndex: 0 }
  // A browser brings the focused field into view after this event, and would cancel a scroll that has begun by then.
  const scrollToControls = () => requestAnimationFrame(() => scroller.current?.scrollToLocation(toControls))

  const drawSummary = ({ statistics }: ReviewsResult) => {
    const numberOfReviews = statistics?.numberOfReviews ?? 0
    // Products without reviews get no summary, even if a rating was passed in.
    if (!numberOfReviews) return null
    return (
      <Rating
        testID="rating"
        disclaimer={texts?.cmsResources?.reviewsTermsAndConditions?.disclaimerText || disclaimerText()}
        rating={rating ?? 0}
        numberOfReviews={numberOfReviews}
        distribution={percentDistribution(statistics?.ratingDistribution, numberOfReviews)}
        productId={productId}
      />
    )
  }
  const drawReview = ({ id, userNickname, ...review }: Review) => (
    <ReviewItem
      reviewId={id ?? ''}
      rating={review.rating ?? 0}
      title={review.title}
      reviewText={review.reviewText}
      submissionTime={review.submissionTime}
      nickName={userNickname}
      totalPositiveFeedbackCount={review.totalPositiveFeedbackCount}
      totalNegativeFeedbackCount={review.totalNegativeFeedbackCount}
      onUpvote={upvote}
      onDownVote={downvote}
      onReportReview={report}
    />
  )

  return (
    <OverlayStatus
      loading={isLoading}
      hasFailed={hasFailed}
      errorTestId="review-list-error"
      loaderTestId="review-list-overlay-loader"
    >
      <SectionList<Row, Section>
        ref={scroller}
        testID="reviews-list"
        // Otherwise the first tap beside the search field would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        sections={sections}
        keyExtractor={(row, index) => ('review' in row && row.review.id) || `${index}`}
        renderItem={({ item }) => ('review' in item ? drawReview(item.review) : drawSummary(item.summary))}
        renderSectionHeader={({ section }) =>
          section.key === 'reviews' ? (
            <ReviewControls {...controls} result={result} onFocusSearch={scrollToControls} />
          ) : null
        }
        // Sticky controls would leave little room for the reviews.
        stickySectionHeadersEnabled={false}
        ListEmptyComponent={
          <View style={styles.empty}>
            <ReviewControls {...controls} />
            <EmptyReviews productId={productId} hidden={isLoading} isSearched={isNarrowed} />
          </View>
        }
        ListFooterComponent={<NextPage state={nextPage} onRetry={() => void list.loadMore()} />}
        onEndReachedThreshold={0.5}
        onEndReached={() => void list.loadMore()}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refresh()} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </OverlayStatus>
  )
}
