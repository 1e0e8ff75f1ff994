/*
 * Puts a translated heading above the deposit description, for `DepositReturnsLabel` to send to
 * the bottom sheet. The string goes to `Html` unchanged, so plain text inside it has to be escaped
 * beforehand, as `depositDescription` does.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_GUTTER } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Html } from '../Html/Html'
import { Text } from '../Text/Text'

const styles = StyleSheet.create({
  container: { paddingHorizontal: SPACING_GUTTER, paddingTop: Spacing.M },
  heading: { marginBottom: Spacing.M },
})

/** What the bottom sheet says about deposits. The description is HTML. */
export const DepositReturnInformation = ({ description }: { description: string }) => (
  <View style={styles.container}>
    <Text fontStyle={FontStyle.HEADING_TWO} style={styles.heading}>
      {translateTemplate`Deposit Information`}
    </Text>
    <Html html={description} />
  </View>
)
