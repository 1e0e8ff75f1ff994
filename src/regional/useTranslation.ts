import { useMemo } from 'react'
import { useLocalisation } from './locales'
import { t7eFromString, type TranslationTag } from './translation'

/** Like `translateTemplate`, but the tag changes with the language, so effects that depend on it run again. */
export function useTranslation(): { t7e: TranslationTag } {
  const { t7e } = useLocalisation()
  // This is memoised by hand because effects and callbacks list the tag as a dependency.
  return useMemo(
    () => ({
      t7e: (texts, ...values) => t7e(texts, ...values) || t7eFromString(texts, ...values),
    }),
    [t7e],
  )
}
