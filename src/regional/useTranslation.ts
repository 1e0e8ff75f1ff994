import { useMemo } from 'react'
import { useLocalisation } from './locales'
import { t7eFromString, type TranslationTag } from './translation'

/** `translateTemplate` for effects: another language brings another tag, and so they run again. */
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
