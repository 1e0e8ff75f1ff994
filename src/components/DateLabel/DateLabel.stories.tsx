/*
 * Shows the date label in the component catalogue, with one story for each listed format and one
 * with an editable format and time.
 */
import { group, number, select } from '@catalogue'
import { DateFormat } from '@/regional/dates'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { DateLabel } from './DateLabel'

/**
 * A fixed time in milliseconds, so the stories do not depend on the current time.
 */
const instant = 1605632477869
/**
 * The keys are the names offered in the playground, and the values are what the label receives.
 */
const formats = {
  time: DateFormat.TIME,
  date: DateFormat.DATE,
  short: DateFormat.SHORT,
  long: DateFormat.LONG,
}

/**
 * No story sets `friendly`, so the label shows a date or time in the given format.
 */
const WrappedDateLabel = ({ format, children = instant }: { format: DateFormat; children?: number }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <DateLabel textTestId="storybook-test-id" format={format}>
      {children}
    </DateLabel>
  </Screen>
)

group('Components|DateLabel')
  .add('default', () => <WrappedDateLabel format={DateFormat.DATE} />)
  .add('formatTime', () => <WrappedDateLabel format={DateFormat.TIME} />)
  .add('formatShort', () => <WrappedDateLabel format={DateFormat.SHORT} />)
  .add('formatLong', () => <WrappedDateLabel format={DateFormat.LONG} />)
  .add('playground', () => (
    <WrappedDateLabel format={select<DateFormat>('format', DateFormat.DATE, formats)}>
      {number('children', instant)}
    </WrappedDateLabel>
  ))
