/*
 * Shows a title with its summary in the component catalogue, once with fixed texts and once with
 * editable ones.
 */
import { group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { ConfirmationSummaryItem } from './ConfirmationSummaryItem'

/**
 * The test id stands before the spread, but the props type lets a story set only the two texts.
 */
const WrappedConfirmationSummaryItem = (props: { title: string; summary: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ConfirmationSummaryItem confirmationSummaryItemTestId="storybook-test-id" {...props} />
  </Screen>
)

group('Components|ConfirmationSummaryItem')
  .add('default', () => (
    <WrappedConfirmationSummaryItem title="This is the title" summary="This is the summary" />
  ))
  .add('playground', () => (
    <WrappedConfirmationSummaryItem
      summary={text('summary', 'This is the summary')}
      title={text('title', 'This is the title')}
    />
  ))
