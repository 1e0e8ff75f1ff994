/*
 * Shows a week of opening times in the catalogue, fixed in one story and editable as an object in
 * the other.
 */
import { group, object } from '@catalogue'
import type { WeekHours } from '@/stores/openingTimes'
import { Screen } from '../Screen/Screen'
import { OpeningTimes } from './OpeningTimes'

const long = { opens: '09:00', closes: '18:00' }
/**
 * Sunday is null to show a day without hours, for which OpeningTimes prints the translated
 * "Closed" instead of a range such as "10:00-16:00".
 */
const times: WeekHours = {
  monday: long,
  tuesday: long,
  wednesday: long,
  thursday: long,
  friday: { opens: '09:00', closes: '17:30' },
  saturday: { opens: '10:00', closes: '16:00' },
  sunday: null,
}

const WrappedOpeningTimes = ({ week }: { week: WeekHours }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OpeningTimes times={week} />
  </Screen>
)

group('Components|OpeningTimes')
  .add('default', () => <WrappedOpeningTimes week={times} />)
  .add('playground', () => <WrappedOpeningTimes week={object('times', times)} />)
