import { View } from 'react-native'
import { useIsDark } from '@/theme/darkMode'
import { LogoLong } from '../../Logo/LogoLong'

/** The brand above what concerns the shopper's account. */
export const AccountLogo = () => (
  <View style={{ alignItems: 'center' }}>
    <LogoLong display={useIsDark() ? 'dark' : 'light'} />
  </View>
)
