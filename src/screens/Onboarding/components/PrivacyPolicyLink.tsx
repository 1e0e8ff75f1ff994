/*
 * Sets a plain text and a link side by side; pressing the link opens the data privacy resource
 * through the navigation service, so no navigation prop is needed.
 */
import { View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { Text } from '@/components/Text/Text'
import { navigate } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { FontStyle } from '@/theme/typeScale'

/**
 * Prefix of both test IDs; the onboarding tests press a link by the one that ends in '-link'.
 */
const id = 'onboarding-slide-notifications-secondary-content'

// Each begins with the blank line that sets the row apart from the description.
const readOur = () => translateTemplate`\nRead our `
/**
 * Both texts need the same leading line break, or they would start at different heights in the
 * row.
 */
const privacyPolicy = () => translateTemplate`\nprivacy policy`

export function PrivacyPolicyLink() {
  return (
    <View style={{ flexDirection: 'row' }}>
      <Text textTestId={`${id}-text`} fontStyle={FontStyle.MEDIUM} display="dark">
        {readOur()}
      </Text>
      <FauxLink
        text={privacyPolicy()}
        textStyle={{ color: Colours.INTERACTIVE_LIGHT }}
        accessibilityLabel={translateTemplate`Navigate to read our privacy policy`}
        accessibilityHint={translateTemplate`Tap to navigate to privacy policy`}
        fauxLinkTestId={`${id}-link`}
        onPress={() => navigate(MainStackScreens.RESOURCE, { resourceType: ResourceType.DATA_PRIVACY })}
      />
    </View>
  )
}
