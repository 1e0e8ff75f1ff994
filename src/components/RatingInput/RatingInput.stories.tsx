/*
 * Registers two catalogue stories for the star rating: one with the component's own defaults, and
 * one whose label, flags, size and star count come from controls.
 */
import { action, boolean, group, number, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { RatingInput, type RatingInputProps } from './RatingInput'

/**
 * The spread comes after `onChange`, so a story that passes its own handler replaces the catalogue
 * action.
 */
const WrappedRatingInput = (props: RatingInputProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-rating-input-container"
    style={{ paddingHorizontal: 16 }}
  >
    <RatingInput onChange={action('onChange')} {...props} />
  </Screen>
)

group('Components|RatingInput')
  .add('default', () => <WrappedRatingInput />)
  .add('playground', () => (
    <WrappedRatingInput
      label={text('label', 'Overall Rating')}
      required={boolean('required', true)}
      error={boolean('error', false)}
      size={number('size', 40)}
      count={number('count', 5)}
    />
  ))
