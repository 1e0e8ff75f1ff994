/*
 * Stacks the logo and the page's title on a dark green block. Both use the light display to stand
 * out from it, so a new ground colour has to suit them as well.
 */
import { StyleSheet, View } from 'react-native'
import { HeaderLogo } from '@/components/Header/HeaderLogo'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * Shared by the block and the logo header inside it; with two different colours, a seam would
 * show.
 */
const ground = { backgroundColor: Colours.DARK_GREEN }
const styles = StyleSheet.create({
  block: { ...ground, marginBottom: Spacing.M, paddingBottom: Spacing.M },
  title: { textAlign: 'center' },
})

export const HelpCentreHeader = () => (
  <View style={styles.block}>
    <HeaderLogo headerLogoTestId="help-center-header" display="light" containerStyles={ground} />
    <Text
      textTestId="help-center-header-title"
      fontStyle={FontStyle.HEADING_ONE}
      display="light"
      accessibilityRole="header"
      style={styles.title}
    >
      {translateTemplate`Help centre`}
    </Text>
  </View>
)
