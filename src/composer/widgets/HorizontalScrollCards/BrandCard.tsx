/*
 * Draws a brand's logo on a small card that opens a link. The caller's accessibility is spread
 * over the default test id, so a list can give each card its own.
 */
import { Image } from '@/components/Image/Image'
import { textOf } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { CardLink } from '../CardLink/CardLink'
import type { CardItem } from './cardItem'

/**
 * Shared by the card and its picture. The logo is fitted inside without cropping, so one of 200 by
 * 80 is drawn at 100 by 40.
 */
const size = { width: 100, height: 80 }

/** The card is white in both colour schemes, because logos are made for white. */
export const BrandCard = ({ accessibility, analytics, link, image }: CardItem) => (
  <CardLink
    properties={{
      accessibility: { testID: 'brand-card', ...accessibility },
      analytics,
      link,
      shadowLevel: 1,
      background: { light: Colours.WHITE, dark: Colours.WHITE },
    }}
    cardStyle={size}
  >
    <Image
      source={{ uri: textOf(image?.url) }}
      priority="high"
      resizeMode="contain"
      accessibilityLabel={image?.accessibility?.label}
      accessibilityIgnoresInvertColors
      style={size}
    />
  </CardLink>
)
