import { useState, type PropsWithChildren } from 'react'
import { useOnMount } from '@/utils/useOnMount'
import type { ColourPair } from './colours'
import { useIsDark } from './darkMode'
import { SeasonalContext } from './seasonalColours'

const seasonalColours = { SEASONAL_PROMOTION: { light: '#131313', dark: '#93C90E' } }

/** Colours by name and then scheme, turned into colours by scheme and then name. */
export function reduceColors<Name extends string>(colours: Record<Name, ColourPair>) {
  const pick = (scheme: keyof ColourPair) =>
    Object.fromEntries(
      Object.entries<ColourPair>(colours).map(([name, pair]) => [name, pair[scheme]]),
    ) as Record<Name, string>
  return { light: pick('light'), dark: pick('dark') }
}

/** Provides the season's colours for the current colour scheme. They are empty during the first render. */
export function SeasonalProvider({ children }: PropsWithChildren) {
  const isDark = useIsDark()
  const [split, setSplit] = useState<ReturnType<typeof reduceColors<'SEASONAL_PROMOTION'>>>()
  useOnMount(() => setSplit(reduceColors(seasonalColours)))
  return (
    <SeasonalContext value={{ colors: split?.[isDark ? 'dark' : 'light'] ?? {} }}>{children}</SeasonalContext>
  )
}
