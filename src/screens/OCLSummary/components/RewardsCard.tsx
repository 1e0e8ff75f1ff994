/*
 * Draws a loyalty card's number beside an icon on a rounded panel; it keeps no state and shows the
 * number just as its parent passes it.
 */
import { StyleSheet, View } from 'react-native'
import { LoyaltyCardIcon } from '@/components/icons/LoyaltyCardIcon'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.KELP,
  },
})

/**
 * The number is a string and is not parsed, so leading zeros survive: 0063 stays 0063.
 */
const label = (number: string) => translateTemplate`Card number: ${number}`

export const RewardsCard = ({ number }: { number: string }) => (
  <View testID="ocl-summary-card-item" style={styles.card}>
    <LoyaltyCardIcon size={40} />
    <Text textTestId="ocl-card-number" fontStyle={FontStyle.SMALL} display="dark">
      {label(number)}
    </Text>
  </View>
)
