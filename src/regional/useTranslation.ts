import { useMemo } from 'react'
import { useLocalisation } from './locales'
import { t7eFromString, type TranslationTag } from './translation'

/** The tag of the language that the screen is drawn in. */
export function useTranslation(): { t7e: TranslationTag } {
  const { t7e } = useLocalisation()
  // By hand: effects and callbacks list the tag as a dependency.
  return useMemo(
    () => ({
      t7e: (texts, ...values) => t7e(texts, ...values) || t7eFromString(texts, ...values),
    }),
    [t7e],
  )
}
