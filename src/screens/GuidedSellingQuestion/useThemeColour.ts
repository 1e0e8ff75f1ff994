import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

type Themed = { theme: { light: string | null } | null } | null | undefined

/** Returns the background colour of a quiz's questions: the first colour that the records name. */
export const useThemeColour = (...records: Themed[]): string =>
  useColour({
    light: records.find((record) => record?.theme)?.theme?.light || Colours.POWDER,
    dark: Colours.BACKGROUND_DARK,
  })
