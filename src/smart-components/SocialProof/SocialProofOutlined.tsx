/*
 * Gives the bubble sequence its outlined look, in colours that follow the light or dark scheme.
 * The component resolves the colour pairs through hooks and hands the results to `BubbleSequence`
 * as styles and as an icon function that already knows its colour.
 */
import { ClockIcon } from '@/components/icons/ClockIcon'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { StarIcon } from '@/components/icons/StarIcon'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { BubbleSequence } from './BubbleSequence'
import { LightningIcon } from './LightningIcon'
import { MagnifierIcon } from './MagnifierIcon'
import { SocialMessagingBubblesType as Type, type SocialMessagingBubbles } from './socialMessaging'

/**
 * Shared by the card's border and the icons, so the two match in both schemes. It equals the
 * colour of the words in the light scheme and differs from it in the dark one.
 */
const line = { light: Colours.EMERALD_75, dark: Colours.LIGHT_GREEN }
const words = { light: Colours.EMERALD_75, dark: Colours.WHITE }

const sheet = createStyles({
  card: {
    opacity: 1,
    backgroundColor: { light: Colours.WHITE, dark: Colours.BLACK },
    borderWidth: BORDER_WIDTH,
    borderColor: line,
  },
  text: { color: words },
})

/**
 * Takes the colour as an argument because it is called once per bubble, inside a loop, where a
 * hook such as `useColour` must not be called.
 */
function getSocialMessagingIcon(type: string | null | undefined, color: string) {
  switch (type) {
    case Type.GOING_QUICKLY:
      return <LightningIcon color={color} />
    case Type.LAST_PURCHASED:
      return <ClockIcon color={color} />
    case Type.LOCATION:
      return <LocationPinIcon color={color} />
    case Type.STARS:
      return <StarIcon color={color} />
    // Covers `popular`, a missing type and unlisted ones. Unlike in `SocialProof`, `going-quickly`
    // has an icon of its own here.
    default:
      return <MagnifierIcon color={color} />
  }
}

/** Like `SocialProof`, but on opaque cards with a border. */
export function SocialProofOutlined({ bubbles }: { bubbles: SocialMessagingBubbles }) {
  const styles = useStyles(sheet)
  const color = useColour(line)
  return (
    <BubbleSequence
      bubbles={bubbles}
      iconOf={(type) => getSocialMessagingIcon(type, color)}
      card={styles.card}
      leadIn={{ fontStyle: FontStyle.HEADING_SIX, style: styles.text }}
      figure={{ fontStyle: FontStyle.EXTRA_SMALL, style: styles.text }}
    />
  )
}
