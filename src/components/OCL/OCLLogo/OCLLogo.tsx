/*
 * Stacks the account logo and a centred, translated title in one view, whose style comes from the
 * caller.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { AccountLogo } from '../../Account/AccountLogo/AccountLogo'
import { Text } from '../../Text/Text'

/**
 * `as const` keeps 'center' as a literal type; widened to string, it would not fit the text style.
 */
const title = { textAlign: 'center', marginTop: Spacing.S } as const

/** The brand logo with the loyalty programme's name below it. */
export const OCLLogo = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View testID="ocl-logo" style={style}>
    <AccountLogo />
    <Text textTestId="ocl-logo-title" fontStyle={FontStyle.MEDIUM} style={title}>
      {translateTemplate`Orchard Club`}
    </Text>
  </View>
)
