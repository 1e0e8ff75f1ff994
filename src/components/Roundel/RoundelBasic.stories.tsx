/*
 * Shows the pill in the catalogue with a press action, without one, and with text and colour from
 * the catalogue's controls. The second story leaves out `onPress`, so its pill has no chevron and
 * is disabled.
 */
import { action, color, group, text } from '@catalogue'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { RoundelBasic, type RoundelBasicProps } from './RoundelBasic'

/**
 * In a row the pill is as wide as its content; in a column it would stretch.
 */
const WrappedRoundelBasic = (props: RoundelBasicProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <RoundelBasic {...props} />
    </View>
  </Screen>
)

group('Components|RoundelBasic')
  .add('default', () => (
    <WrappedRoundelBasic text="Buy me" color={Colours.PROMOTION_LIGHT} onPress={action('onPress')} />
  ))
  .add('noInteraction', () => <WrappedRoundelBasic text="Buy me" color={Colours.PROMOTION_LIGHT} />)
  .add('playground', () => (
    <WrappedRoundelBasic
      text={text('text', 'Buy me')}
      color={color('color', Colours.PROMOTION_LIGHT)}
      onPress={action('onPress')}
    />
  ))
