import { useState } from 'react'
import type { ImageStyle } from 'react-native'
import { Image } from '@/components/Image/Image'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, textOf, type Accessibility } from '@/composer/pressOf'

export type ImageProperties = {
  image?: { url?: string; dimensions?: { aspect?: number }; accessibility?: { label?: string } }
  fit?: {
    fitType?: { name?: string; value?: 'fillWidth' | 'fillHeight' | 'fixed' }
    height?: number
    width?: number
  }
  link?: string
  accessibility?: Accessibility
}

type ImageWidgetProps = { properties?: ImageProperties; testID?: string }

function sizeOf({ fitType, height, width }: NonNullable<ImageProperties['fit']>, aspectRatio: number) {
  const sizes: Record<string, ImageStyle> = {
    fillWidth: { width: '100%', aspectRatio },
    // Without a width of its own, Safari makes it 0 wide where the parent is as wide as its content.
    fillHeight: {
      height,
      width: height && height * aspectRatio,
      aspectRatio,
      maxWidth: '100%',
      alignSelf: 'center',
    },
    fixed: { height, width },
  }
  return sizes[fitType?.value ?? '']
}

/** A picture that may open a link. */
export function ImageWidget({ properties, testID = 'image' }: ImageWidgetProps) {
  const { image, fit, link, accessibility } = properties ?? {}
  const aspect = image?.dimensions?.aspect
  // A picture with an unknown aspect ratio is given a square until it has been measured.
  const [measured, setMeasured] = useState(1)

  return (
    <Touchable {...pressOf({ link, accessibility })} testID={`${testID}-link`}>
      <Image
        source={{ uri: textOf(image?.url) }}
        priority="high"
        resizeMode="contain"
        accessibilityIgnoresInvertColors
        accessibilityLabel={image?.accessibility?.label}
        imageTestID={testID}
        style={sizeOf(fit ?? {}, aspect || measured)}
        onLoad={
          aspect
            ? undefined
            : ({ source }) => {
                if (source.width > 0) setMeasured(source.width / source.height)
              }
        }
      />
    </Touchable>
  )
}
