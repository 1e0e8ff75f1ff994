/*
 * Chooses between the long and the short logo, settles its size and display, and centres it with a
 * margin below.
 */
import { View } from 'react-native'
import { Logo as ShortLogo } from '@/components/Logo/Logo'
import { LogoLong } from '@/components/Logo/LogoLong'
import type { Accessibility } from '@/composer/pressOf'
import { sizeOf } from '@/composer/sizeOf'
import { presets } from '@/composer/style/presets'
import { useIsDark } from '@/theme/darkMode'
import { LOGO_LONG_SIZE, LOGO_SIZE, Spacing } from '@/theme/sizes'

type LogoProps = {
  properties?: {
    /**
     * Any value but "full", and a missing one too, gives the short logo.
     */
    type?: 'full' | 'short'
    /** The logo's height. */
    size?: number
    /**
     * Only "dynamic" follows the colour scheme. A missing display is passed on as undefined, which
     * leaves the choice to the logo component.
     */
    display?: 'light' | 'dark' | 'dynamic'
    accessibility?: Accessibility
  }
}

const gap = { marginBottom: Spacing.S }

/** "light" means the long logo in colour but the short one in white; "dark" means the reverse. */
export function Logo({ properties }: LogoProps) {
  const { type, display, accessibility } = properties ?? {}
  // Stays without a default here because the two logos have different ones, which are applied
  // below.
  const size = sizeOf(properties?.size)
  // The hook has to run in each render, even if a fixed display makes its result unnecessary.
  const scheme = useIsDark() ? 'dark' : 'light'
  // In dark mode "dynamic" becomes "dark", while "light" stays "light". A null becomes undefined.
  const shown = display === 'dynamic' ? scheme : (display ?? undefined)
  return (
    <View testID={accessibility?.testID} style={presets.centralise}>
      {type === 'full' ? (
        <LogoLong size={size ?? LOGO_LONG_SIZE} display={shown} style={gap} />
      ) : (
        <ShortLogo size={size ?? LOGO_SIZE} mode={shown} style={gap} />
      )}
    </View>
  )
}
