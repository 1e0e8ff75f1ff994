import { Image } from '@/components/Image/Image'
import { usePageWidth } from '@/platform/size'

const picture = require('../../../../assets/images/expert-advice/header.svg')

/** As wide as a phone. Across a tablet it would hide all that is said below it. */
export function HeaderPicture() {
  const width = Math.min(usePageWidth(), 430)
  return (
    <Image
      source={picture}
      resizeMode="contain"
      accessible={false}
      accessibilityIgnoresInvertColors
      style={{ alignSelf: 'center', width, height: (width * 393) / 590 }}
    />
  )
}
