import { Image } from '@/components/Image/Image'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, textOf } from '@/composer/pressOf'
import { normalizeSize } from '@/theme/normalizeSize'
import { Card } from '../Card/Card'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { Title } from '../Title/Title'
import type { CardItem } from './cardItem'

const size = { width: 122, height: 120 }
// Texts grow with the window, pictures do not: a long word gets some room, and all cards the same, to stand evenly.
const widest = Math.max(size.width, normalizeSize(size.width))

export function ImageCard({ accessibility, analytics, image, link, title }: CardItem) {
  if (!image) return null
  return (
    <Touchable
      {...pressOf({ accessibility: { testID: 'image-card', ...accessibility }, analytics, link })}
      accessibilityRole="link"
      style={{ width: widest }}
    >
      <Card style={size}>
        <Image
          source={{ uri: textOf(image.url) }}
          resizeMode="cover"
          accessibilityLabel={image.accessibility?.label}
          accessibilityIgnoresInvertColors
          style={size}
        />
      </Card>
      {!!title && (
        <>
          <SpacingWidget properties={{ size: 'S' }} />
          <Title properties={{ text: title, size: 'h6' }} />
        </>
      )}
    </Touchable>
  )
}
