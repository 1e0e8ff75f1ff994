import { StyleSheet, View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { FormCheckBox } from '@/components/Form/FormCheckBox'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: Spacing.M },
  box: { marginRight: 0 },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
})

type ClubTermsProps = { accepted: boolean; hasError: boolean; onChange(accepted: boolean): void }

/** The label stands beside the box and not in it: a link in there is out of reach of keys and screen readers. */
export const ClubTerms = ({ accepted, hasError, onChange }: ClubTermsProps) => (
  <View style={styles.row}>
    <FormCheckBox
      formCheckBoxContainerTestId="ocl-benefits-terms"
      value={accepted}
      error={hasError}
      accessibilityLabel={translateTemplate`I accept the Orchard Club membership terms & conditions`}
      onChange={onChange}
      style={styles.box}
    />
    <View style={styles.label}>
      <Touchable aria-hidden focusable={false} activeOpacity={1} onPress={() => onChange(!accepted)}>
        <Text>{translateTemplate`I accept the Orchard Club membership `}</Text>
      </Touchable>
      <FauxLink
        fauxLinkTestId="ocl-benefits-terms-link"
        text={translateTemplate`terms & conditions`}
        accessibilityLabel={translateTemplate`Tap to navigate to Orchard Club terms & conditions`}
        accessibilityHint={translateTemplate`Orchard Club terms & conditions link`}
        onPress={() => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.OCL_TERMS_CONDITIONS })}
      />
    </View>
  </View>
)
