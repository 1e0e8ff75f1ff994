/*
 * Shows the rating row inside a padded Screen, with a press handler that reports to the catalogue.
 * The playground limits the rating to 0 through 5 in steps of 0.1.
 */
import { action, group, number } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { StarRating } from './StarRating'

type WrappedStarsProps = { rating: number; numberOfRatings: number; size: number }

const WrappedStars = (props: WrappedStarsProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <StarRating starRatingTestID="storybook-test-id" onPress={action('onPress')} {...props} />
  </Screen>
)

// Both stories start as a button. Setting numberOfRatings to 0 in the playground turns the row
// into plain text.
group('Components|StarRating')
  .add('default', () => <WrappedStars rating={4} numberOfRatings={20} size={20} />)
  .add('playground', () => (
    <WrappedStars
      rating={number('rating', 4, { min: 0, max: 5, step: 0.1, slider: true })}
      numberOfRatings={number('numberOfRatings', 20)}
      size={number('size', 20)}
    />
  ))
