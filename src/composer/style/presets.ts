import { StyleSheet } from 'react-native'
import { Colours, type ColourPair } from '@/theme/colours'

// Layouts refer to these by name, so look them up with `ownEntry`.
export const backgrounds = {
  ExtraLightGrey: Colours.BACKGROUND_EXTRA_LIGHT_GREY,
  White: Colours.BACKGROUND,
  Green: Colours.BACKGROUND_GREEN,
} as const
export const text = { Black: Colours.DYNAMIC_TEXT_BLACK, Green: Colours.DYNAMIC_TEXT_GREEN } as const
export const borders = { ExtraLightGrey: Colours.BORDER_EXTRA_LIGHT_GREY } as const

/** The paddings for cards that hold only a word or two. */
export const cardPaddingsPresets = { top: 'S', right: 'M', bottom: 'S', left: 'M' } as const

export const presets = StyleSheet.create({
  grow: { flexGrow: 1 },
  centralise: { alignItems: 'center' },
  resetMargins: { marginTop: 0, marginBottom: 0, marginStart: 0, marginEnd: 0 },
})

const textOr = (value: unknown, fallback: string) => (typeof value === 'string' && value ? value : fallback)

/** Reads a layout's {light, dark} colours, either of which may be missing. */
export function coloursOf(colours: unknown, fallback: ColourPair): ColourPair {
  const { light, dark } = (colours ?? {}) as Partial<Record<keyof ColourPair, unknown>>
  return { light: textOr(light, fallback.light), dark: textOr(dark, fallback.dark) }
}
