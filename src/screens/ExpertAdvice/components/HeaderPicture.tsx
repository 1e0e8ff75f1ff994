/*
 * Draws the header picture, centred and in its proportions of 590 to 393: a width of 295 gives a
 * height of 196.5.
 */
import { Image } from '@/components/Image/Image'
import { usePictureWidth } from './layout'

const picture = require('../../../../assets/images/expert-advice/header.svg')

export function HeaderPicture() {
  const width = usePictureWidth()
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
