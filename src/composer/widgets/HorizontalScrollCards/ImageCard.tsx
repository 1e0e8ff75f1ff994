import { Image } from '@/components/Image/Image'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, textOf } from '@/composer/pressOf'
import { normalizeSize } from '@/theme/normalizeSize'
import { Card } from '../Card/Card'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { Title } from '../Title/Title'
import type { CardItem } from './cardItem'

// The text grows with the window, so the picture has to grow too, or there would be gaps between the pictures.
const larger = Math.max(1, normalizeSize(1))
const size = { width: 122 * larger, height: 120 * larger }

export function ImageCard({ accessibility, analytics, image, link, title }: CardItem) {
  if (!image) return null
  return (
    <Touchable
      {...pressOf({ accessibility: { testID: 'image-card', ...accessibility }, analytics, link })}
      accessibilityRole="link"
      style={{ width: size.width }}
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
