/*
 * Shows the card in the catalogue with an envelope icon, once with a fixed text and once with a
 * text that comes from the catalogue.
 */
import { action, group, text } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { EnvelopeIcon } from '../icons/EnvelopeIcon'
import { Screen } from '../Screen/Screen'
import { IconButtonCard } from './IconButtonCard'

/**
 * The row matters: the card's `flexGrow` works along it, so a single card fills the width between
 * the outer spacings.
 */
const WrappedIconButtonCard = (props: { text: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <IconButtonCard
        iconButtonCardTestId="storybook-test-id"
        Icon={EnvelopeIcon}
        onPress={action('onPress')}
        {...props}
      />
    </View>
  </Screen>
)

group('Components|IconButtonCard')
  .add('default', () => <WrappedIconButtonCard text="Text here" />)
  .add('playground', () => <WrappedIconButtonCard text={text('text', 'Text here')} />)
