/*
 * Renders the sentence next to the terms box as plain words followed by a link, which pushes the
 * resource screen with the terms for reviews. Both parts come from `LinkedCheckBox`, inside which
 * the form places them.
 */
import { StyleSheet, View } from 'react-native'
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'

/**
 * Wrapping lets the link move to a second line when the two parts do not fit side by side.
 */
const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' } })

/** The label of the box to tick. */
export const TermsAndConditions = () => (
  <View style={styles.row}>
    <LinkedCheckBox.Words textTestId="terms-and-conditions-text-start">
      {translateTemplate`I agree to the `}
    </LinkedCheckBox.Words>
    <LinkedCheckBox.Link
      fauxLinkTestId="terms-and-conditions-link"
      text={translateTemplate`terms & conditions`}
      onPress={() => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.REVIEWS_TERMS_CONDITIONS })}
    />
  </View>
)
