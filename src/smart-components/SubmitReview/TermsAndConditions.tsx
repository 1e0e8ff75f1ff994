import { StyleSheet, View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' } })

type TermsAndConditionsProps = {
  /** For a press beside the link. */
  onPress?: () => void
}

/** Stands beside the box to tick, and not in it: a link in there is out of reach of keys and screen readers. */
export const TermsAndConditions = ({ onPress }: TermsAndConditionsProps) => (
  <View style={styles.row}>
    {/* The box itself says all this to who does not see it. */}
    <Touchable aria-hidden focusable={false} activeOpacity={1} disabled={!onPress} onPress={onPress}>
      <Text textTestId="terms-and-conditions-text-start">{translateTemplate`I agree to the `}</Text>
    </Touchable>
    <FauxLink
      fauxLinkTestId="terms-and-conditions-link"
      text={translateTemplate`terms & conditions`}
      onPress={() => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.REVIEWS_TERMS_CONDITIONS })}
    />
  </View>
)
