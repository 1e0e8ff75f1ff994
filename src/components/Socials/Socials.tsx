import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { trackSocialTap } from '@/analytics/tracking/account'
import type { GetFaQsQuery } from '@/backend/documents/GetFAQs.generated'
import { canOpenLink, openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { present } from '@/utils/present'
import { BlobIconButton } from '../BlobIconButton/BlobIconButton'
import { getSocialIcon } from './socialIcons'

type SocialItems = NonNullable<GetFaQsQuery['cmsFAQ']>['socials']
type SocialItem = NonNullable<NonNullable<SocialItems>[number]>

type SocialsProps = { items?: SocialItems; style?: StyleProp<ViewStyle> }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  // This is the width of the blob plus its margins. The margins shrink in a narrow window.
  place: { flexShrink: 1, width: normalizeSize(52) + 2 * Spacing.S, alignItems: 'center' },
})

const profileText = (type: string) => translateTemplate`Opens Fernhall's ${type} profile`
const profileHint = (type: string) => translateTemplate`Tap to open Fernhall's ${type} profile`

/** Opens the profile, in the social network's own app if that is installed. */
async function openProfile({ type, appLink, link }: SocialItem) {
  trackSocialTap(type ?? '')
  const hasApp = !!appLink && (await canOpenLink(appLink))
  await openLink((hasApp ? appLink : link) ?? '')
}

/** Links to the retailer's social media profiles. */
export function Socials({ items, style }: SocialsProps) {
  const profiles = present(items)
  if (!profiles.length) return null
  return (
    <View testID="socials" style={[styles.row, style]}>
      {profiles.map((item, index) => (
        <View key={item.id ?? index} style={styles.place}>
          <BlobIconButton
            blobButtonTestId={`socials-${item.type}`}
            Icon={getSocialIcon(item.type)}
            accessibilityLabel={profileText(item.type ?? '')}
            accessibilityHint={profileHint(item.type ?? '')}
            onPress={() => void openProfile(item)}
          />
        </View>
      ))}
    </View>
  )
}
