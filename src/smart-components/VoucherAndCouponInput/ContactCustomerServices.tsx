import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { PhoneIcon } from '@/components/icons/PhoneIcon'
import { rowEnd } from '@/components/RowItem/rowEnd'
import { Text } from '@/components/Text/Text'
import { openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type ContactCustomerServicesProps = {
  /** Called before the phone call starts. */
  onPress?(): void
}

const sheet = createStyles({
  card: {
    marginTop: Spacing.M,
    borderWidth: 1,
    borderColor: Colours.DARK_GREEN,
    backgroundColor: { light: Colours.WHITE, dark: Colours.DARK_GREEN },
  },
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
  },
  texts: { flexShrink: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/** Each language has a number of its own. */
const phoneNumber = () => translateTemplate`0808 157 0123`

export const ContactCustomerServicesButton = ({ onPress }: ContactCustomerServicesProps) => (
  <Button
    size="small"
    accessibilityLabel={translateTemplate`Contact options will be shown once tapped`}
    accessibilityHint={translateTemplate`Tap to show contact options`}
    onPress={() => {
      onPress?.()
      void openLink(`tel:${phoneNumber()}`)
    }}
    style={{ paddingHorizontal: Spacing.S }}
  >
    <View style={styles.button}>
      <PhoneIcon strokeWidth={3} color={Colours.WHITE} />
      <Text fontStyle={FontStyle.BUTTON} display="light">
        {phoneNumber()}
      </Text>
    </View>
  </Button>
)

/** Offers a call to customer services to a shopper who is stuck. */
export const ContactCustomerServices = ({ onPress }: ContactCustomerServicesProps) => (
  <Card style={useStyles(sheet).card}>
    <View testID="customer-services" style={styles.row}>
      <View style={styles.texts}>
        <Text fontStyle={FontStyle.HEADING_SIX}>{translateTemplate`Need some help?`}</Text>
        <Text fontStyle={FontStyle.EXTRA_SMALL}>{translateTemplate`Call Customer Services`}</Text>
      </View>
      <View style={rowEnd}>
        <ContactCustomerServicesButton onPress={onPress} />
      </View>
    </View>
  </Card>
)
