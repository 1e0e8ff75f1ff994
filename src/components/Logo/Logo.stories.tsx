/*
 * Shows the short logo centred, in the variant that suits the current colour scheme.
 */
import { group, number } from '@catalogue'
import { View } from 'react-native'
import { useIsDark } from '@/theme/darkMode'
import { Screen } from '../Screen/Screen'
import { Logo } from './Logo'

/**
 * The mode is the reverse of the scheme: a dark screen needs the white "light" logo. Size 20 gives
 * a width of 48 before normalising.
 */
const WrappedLogo = ({ size }: { size: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-hidden-card-number-container">
    <View style={{ alignItems: 'center' }}>
      <Logo mode={useIsDark() ? 'light' : 'dark'} size={size} />
    </View>
  </Screen>
)

group('Components|Logo')
  .add('default', () => <WrappedLogo size={20} />)
  .add('playground', () => <WrappedLogo size={number('size', 20)} />)
