/*
 * Turns the campaign banner of a loaded product into the properties of the shared banner widget,
 * with a spacer above it. A banner that is absent or not enabled renders nothing, spacer included,
 * so no gap is left on the page.
 */
import { View } from 'react-native'
import { CampaignBanner } from '@/composer/widgets/CampaignBanner/CampaignBanner'
import { SpacingWidget } from '@/composer/widgets/Spacing/SpacingWidget'
import type { LoadedProduct } from '../shownProduct'

type CampaignProps = { banner: LoadedProduct['campaignBanner'] | undefined }

/** Shows the banner of a campaign that the product belongs to. */
export function Campaign({ banner }: CampaignProps) {
  if (!banner?.enabled) return null
  const { title, subtitle, backgroundColor, image, button } = banner
  // An absent link is reported to analytics as an empty string, but `link || undefined` below
  // turns it back into undefined for the button.
  const link = button?.link ?? ''
  return (
    <View>
      <SpacingWidget />
      <CampaignBanner
        properties={{
          title: { text: title ?? '' },
          subtitle: { text: subtitle ?? '' },
          backgroundColor: backgroundColor ?? undefined,
          image: { url: image ?? undefined },
          button: { text: button?.text ?? undefined, link: link || undefined },
        }}
        analytics={{
          eventName: 'food_drink_tap_food_promo_banner',
          eventParams: { component: 'pdp', link },
        }}
      />
    </View>
  )
}
