/*
 * Shows `Badge` around an envelope icon with a count of 20, with no count, and with an adjustable
 * one.
 */
import { group, number } from '@catalogue'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { EnvelopeIcon } from '../icons/EnvelopeIcon'
import { Screen } from '../Screen/Screen'
import { Badge } from './Badge'

/**
 * The inner view has to be a row. In a column the badge would stretch across the full width, and
 * its bubble would sit at the far edge instead of on the icon.
 */
const WrappedBadge = ({ count }: { count?: number }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    {/* The bubble reaches above what it sits on. */}
    <View style={{ flexDirection: 'row', padding: SPACING_OUTSIDE }}>
      <Badge containerTestId="storybook-badge" count={count}>
        <EnvelopeIcon color={Colours.INTERACTIVE_DARK} size={25} />
      </Badge>
    </View>
  </Screen>
)

group('Components|Badge')
  .add('default', () => <WrappedBadge count={20} />)
  .add('noCount', () => <WrappedBadge />)
  .add('playground', () => <WrappedBadge count={number('count', 20)} />)
