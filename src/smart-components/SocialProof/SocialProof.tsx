/*
 * Gives the bubble sequence its filled look: an icon for the type, a bold lead-in and a plain line
 * with the figure. `BubbleSequence` does the filtering and the timing. No card style is passed, so
 * the look of the card is left to `Bubble`.
 */
import { StyleSheet } from 'react-native'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { ShoppingBagIcon } from '@/components/icons/ShoppingBagIcon'
import { StarIcon } from '@/components/icons/StarIcon'
import { TrendingUpIcon } from '@/components/icons/TrendingUpIcon'
import { Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { BubbleSequence } from './BubbleSequence'
import { SocialMessagingBubblesType as Type, type SocialMessagingBubbles } from './socialMessaging'

function getSocialMessagingIcon(type: string | null | undefined) {
  switch (type) {
    case Type.LAST_PURCHASED:
      return <ShoppingBagIcon />
    case Type.LOCATION:
      return <LocationPinIcon />
    case Type.STARS:
      return <StarIcon />
    // Takes `going-quickly` and `popular` as well as a missing type or one that is not listed.
    default:
      return <TrendingUpIcon />
  }
}

/**
 * The gap belongs to the lead-in, so a bubble with only a figure has no empty space above it.
 */
const styles = StyleSheet.create({
  leadIn: { fontWeight: FontWeight.BOLD, marginBottom: Spacing.XS },
})

/** Shows how popular a product is, on translucent cards that are light in both colour schemes. */
export const SocialProof = ({ bubbles }: { bubbles: SocialMessagingBubbles }) => (
  <BubbleSequence
    bubbles={bubbles}
    iconOf={getSocialMessagingIcon}
    leadIn={{ fontStyle: FontStyle.BODY, display: 'dark', style: styles.leadIn }}
    figure={{ fontStyle: FontStyle.BODY, display: 'dark' }}
  />
)
