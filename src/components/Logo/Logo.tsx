import type { ImageStyle, StyleProp } from 'react-native'
import { normalizeSize } from '@/theme/normalizeSize'
import { LOGO_SIZE } from '@/theme/sizes'
import { Image } from '../Image/Image'

export const RATIO = 2.4

const colour = require('../../../assets/images/short-logo-rgb/Fernhall_logo_rgb.svg')
const white = require('../../../assets/images/short-logo-white/Fernhall_logo_white.svg')

type LogoProps = {
  /** The logo's height. */
  size?: number
  /** "dark" is the coloured logo, for light backgrounds. */
  mode?: 'dark' | 'light'
  style?: StyleProp<ImageStyle>
}

/** The short logo: two letters and the leaf. */
export const Logo = ({ size = LOGO_SIZE, mode = 'dark', style }: LogoProps) => (
  <Image
    source={mode === 'dark' ? colour : white}
    animate={false}
    imageTestID="logo-image"
    accessibilityIgnoresInvertColors
    style={[style, { width: normalizeSize(size * RATIO), height: normalizeSize(size) }]}
  />
)
