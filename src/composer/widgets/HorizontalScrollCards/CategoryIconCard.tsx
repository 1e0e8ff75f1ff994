/*
 * Draws a category as an icon above its name, on a card that opens a link. The margins of the card
 * and of the icon with its text are reset, so that the paddings set the spacing.
 */
import { cardPaddingsPresets, presets } from '@/composer/style/presets'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { CardLink } from '../CardLink/CardLink'
import { IconText } from '../IconText/IconText'
import type { CardItem } from './cardItem'

export function CategoryIconCard({ accessibility, analytics, icon, link, text }: CardItem) {
  const color = useColour(Colours.INTERACTIVE)
  // Both parts are required, and an empty text counts as missing. The colour hook stays above this
  // return so that it runs in every render.
  if (!icon || !text) return null
  return (
    <CardLink
      properties={{
        accessibility: { testID: 'category-icon-card', ...accessibility },
        analytics,
        link,
        paddings: cardPaddingsPresets,
        shadowLevel: 1,
      }}
      containerStyle={presets.resetMargins}
    >
      <IconText
        properties={{ icon, size: 24, text }}
        textSize="h6"
        textStyle={{ color }}
        containerStyle={presets.resetMargins}
        iconStyle={presets.resetMargins}
      />
    </CardLink>
  )
}
