import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'

type TableHeadingProps = { title: string; containerStyles?: StyleProp<ViewStyle> }

const styles = StyleSheet.create({
  container: { paddingHorizontal: SPACING_OUTSIDE, paddingTop: Spacing.S, paddingBottom: Spacing.M },
})

const headingLabel = (title: string) => translateTemplate`Heading of ${title}`

export const TableHeading = ({ title, containerStyles }: TableHeadingProps) => (
  <View
    testID="table-heading"
    accessible
    accessibilityRole="header"
    accessibilityLabel={headingLabel(title)}
    {...hint(translateTemplate`List of table records`)}
    style={[styles.container, containerStyles]}
  >
    <Text fontStyle={FontStyle.HEADING_ONE} textTestId="table-heading-text">
      {title}
    </Text>
  </View>
)
