/*
 * Shows the plain scrolling row in the catalogue, filled with coloured squares and with editable
 * gaps.
 */
import { group, number } from '@catalogue'
import { View } from 'react-native'
import { windowSize } from '@/platform/size'
import { Screen } from '../Screen/Screen'
import { HorizontalScrollList } from './HorizontalScrollList'

/**
 * Read once when the module loads, so the squares do not follow a rotation. Three of them are one
 * and a half windows wide, which leaves something to scroll.
 */
const side = windowSize().width / 2
const Square = () => <View style={{ width: side, height: side, backgroundColor: 'purple' }} />

// A buffer of 0 in the playground gives the default outer spacing, because the list treats zero as
// not set.
group('Components|HorizontalScrollList')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <HorizontalScrollList spacing={20} buffer={10}>
        <Square />
        <Square />
        <Square />
      </HorizontalScrollList>
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <HorizontalScrollList spacing={number('spacing', 20)} buffer={number('buffer', 10)}>
        <Square />
        <Square />
      </HorizontalScrollList>
    </Screen>
  ))
