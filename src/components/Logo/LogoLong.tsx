import type { ImageStyle, StyleProp } from 'react-native'
import { normalizeSize } from '@/theme/normalizeSize'
import { LOGO_LONG_SIZE } from '@/theme/sizes'
import { Image } from '../Image/Image'

export const RATIO = 9.5

const colour = require('../../../assets/images/long-logo-rgb/Fernhall_logo_long_rgb.svg')
const white = require('../../../assets/images/long-logo-white/Fernhall_logo_long_white.svg')

type LogoLongProps = {
  /** The logo's height. */
  size?: number
  /** "light" is the coloured logo, for light backgrounds. This is the reverse of the short logo's `mode`. */
  display?: 'light' | 'dark'
  style?: StyleProp<ImageStyle>
}

/** The leaf and the whole name. */
export const LogoLong = ({ size = LOGO_LONG_SIZE, display = 'light', style }: LogoLongProps) => (
  <Image
    source={display === 'light' ? colour : white}
    animate={false}
    imageTestID="logo-long"
    accessibilityIgnoresInvertColors
    style={[style, { width: normalizeSize(size * RATIO), height: normalizeSize(size) }]}
  />
)
