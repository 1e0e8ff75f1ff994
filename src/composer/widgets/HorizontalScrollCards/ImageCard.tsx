import { Image } from '@/components/Image/Image'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, textOf } from '@/composer/pressOf'
import { useWindowSize } from '@/platform/size'
import { normalizeSize } from '@/theme/normalizeSize'
import { FontStyle, fontScaleLimit } from '@/theme/typeScale'
import { Card } from '../Card/Card'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { Title } from '../Title/Title'
import type { CardItem } from './cardItem'

const larger = Math.max(1, normalizeSize(1))

export function ImageCard({ accessibility, analytics, image, link, title }: CardItem) {
  const { fontScale } = useWindowSize()
  if (!image) return null
  // The text grows with the window and with the system's font scaling. The picture has to grow too, or long words would
  // break, and there would be gaps between the pictures.
  const scale = larger * Math.max(1, Math.min(fontScale, fontScaleLimit(FontStyle.HEADING_SIX)))
  const size = { width: 122 * scale, height: 120 * scale }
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
