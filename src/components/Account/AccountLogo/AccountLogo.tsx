import { View } from 'react-native'
import { useIsDark } from '@/theme/darkMode'
import { LogoLong } from '../../Logo/LogoLong'

/** The brand logo at the top of account screens. */
export const AccountLogo = () => (
  <View style={{ alignItems: 'center' }}>
    <LogoLong display={useIsDark() ? 'dark' : 'light'} />
  </View>
)
