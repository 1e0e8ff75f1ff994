/*
 * Shows a single suggestion row with a fixed name and random coordinates. The coordinates do not
 * appear in the row; they can be seen in what the select action receives.
 */
import { action, group, number, text } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { LocalitiesSuggestionItem } from '../LocalitiesSuggestionItem'

/**
 * Drawn once when the module loads, so both entries start from the same place. The range is -90 to
 * 90 in whole degrees: a draw of 0.75 gives 45.
 */
const latitude = Math.round(Math.random() * 180 - 90)
const longitude = Math.round(Math.random() * 360 - 180)

type Place = { text: string; latitude: number; longitude: number }

const WrappedItem = (place: Place) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <LocalitiesSuggestionItem {...place} onSelect={action('onSelect')} />
    </View>
  </Screen>
)

group('Components|LocalitiesSuggestionList/LocalitiesSuggestionItem')
  .add('default', () => <WrappedItem text="London, UK" latitude={latitude} longitude={longitude} />)
  .add('playground', () => (
    <WrappedItem
      text={text('text', 'London, UK')}
      latitude={number('latitude', latitude)}
      longitude={number('longitude', longitude)}
    />
  ))
