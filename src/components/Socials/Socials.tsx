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
  // As wide as the blob is drawn, with its margins: those give way where the window is narrow.
  place: { flexShrink: 1, width: normalizeSize(52) + 2 * Spacing.S, alignItems: 'center' },
})

const profileText = (type: string) => translateTemplate`Opens Fernhall's ${type} profile`
const profileHint = (type: string) => translateTemplate`Tap to open Fernhall's ${type} profile`

/** In the network's own app where the device has it. */
async function openProfile({ type, appLink, link }: SocialItem) {
  trackSocialTap(type ?? '')
  const hasApp = !!appLink && (await canOpenLink(appLink))
  await openLink((hasApp ? appLink : link) ?? '')
}

/** Where else the retailer can be followed. */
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
