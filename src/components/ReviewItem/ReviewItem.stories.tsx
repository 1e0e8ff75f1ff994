/*
 * Shows a product review in the catalogue, once with fixed sample data and once with its displayed
 * values under controls. No story passes a handler, so voting or reporting calls nothing outside
 * the item.
 */
import { group, number, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { ReviewItem, type ReviewItemProps } from './ReviewItem'

/**
 * The first story spreads this sample whole, and the playground uses its values as the starting
 * points of the controls.
 */
const review = {
  reviewId: '123abc',
  rating: 4,
  submissionTime: '2014-02-20T15:12:13.000+00:00',
  reviewText: 'The best product ive ever bought',
  title: 'Just wow, omg wow',
  nickName: 'fernhall2012',
  totalNegativeFeedbackCount: 10,
  totalPositiveFeedbackCount: 12,
}

const WrappedReviewItem = (props: ReviewItemProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <ReviewItem {...props} />
  </Screen>
)

// At the slider's lower end, 0, the item leaves out its stars, since it draws them only for a
// rating above 0.
group('Components|ReviewItem')
  .add('default', () => <WrappedReviewItem {...review} />)
  .add('playground', () => (
    <WrappedReviewItem
      reviewId="123abc"
      rating={number('rating', review.rating, { min: 0, max: 5, step: 0.1, slider: true })}
      submissionTime={text('submissionTime', review.submissionTime)}
      reviewText={text('reviewText', review.reviewText)}
      title={text('title', review.title)}
      nickName={text('nickName', review.nickName)}
      totalNegativeFeedbackCount={number('totalNegativeFeedbackCount', review.totalNegativeFeedbackCount)}
      totalPositiveFeedbackCount={number('totalPositiveFeedbackCount', review.totalPositiveFeedbackCount)}
    />
  ))
