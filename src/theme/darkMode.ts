import { StyleSheet, useColorScheme, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import type { ColourPair } from './colours'

type AnyStyle = ViewStyle & TextStyle & ImageStyle
type DynamicStyle = { [K in keyof AnyStyle]?: AnyStyle[K] | ColourPair }
type Resolved<S> = {
  [K in keyof S]: [Extract<S[K], ColourPair>] extends [never] ? S[K] : Exclude<S[K], ColourPair> | string
}
type Resolution<T> = { [K in keyof T]: Resolved<T[K]> }

/** Styles whose colours may be pairs, resolved when a scheme is first shown. */
type DynamicStyleSheet<T> = { light: Resolution<T>; dark: Resolution<T> }

const isPair = (value: unknown): value is ColourPair =>
  typeof value === 'object' && value !== null && 'dark' in value

const resolve = <T extends Record<string, DynamicStyle>>(styles: T, scheme: 'light' | 'dark') =>
  StyleSheet.create(
    Object.fromEntries(
      Object.entries(styles).map(([name, style]) => [
        name,
        Object.fromEntries(
          Object.entries(style).map(([key, value]) => [key, isPair(value) ? value[scheme] : value]),
        ),
      ]),
    ),
  ) as Resolution<T>

export function createStyles<T extends Record<string, DynamicStyle>>(styles: T): DynamicStyleSheet<T> {
  const resolved: Partial<DynamicStyleSheet<T>> = {}
  return {
    get light() {
      return (resolved.light ??= resolve(styles, 'light'))
    },
    get dark() {
      return (resolved.dark ??= resolve(styles, 'dark'))
    },
  }
}

/** The system decides; the app has no setting of its own. */
export const useIsDark = (): boolean => useColorScheme() === 'dark'

export const useStyles = <T>(sheet: DynamicStyleSheet<T>): Resolution<T> =>
  useIsDark() ? sheet.dark : sheet.light

/** Resolves one colour for the current scheme, for components that take colours as props. */
export function useColour(colour: string | ColourPair): string {
  const isDark = useIsDark()
  return typeof colour === 'string' ? colour : isDark ? colour.dark : colour.light
}
