import { sharedRegionConfig, SupportedLocale } from './sharedRegionConfig'

type Value = string | number | null | undefined

/** Call it as a tag: t7e`${name} added to basket`. An array of strings built at run time works too. */
export type TranslationTag = (texts: readonly string[], ...values: Value[]) => string

/** The backend's texts for the current language, by English template. Placeholders are written as "%s". */
export type Translations = Readonly<Record<string, string>>

let installed: Translations = {}
let dutch: Translations | undefined

/** Loads the app's own Dutch texts, but only when the locale is Dutch. */
export async function loadOwnTexts(locale: string = sharedRegionConfig.locale): Promise<void> {
  if (locale === SupportedLocale.NL_NL) dutch ??= (await import('./dutch/dictionary')).dutch
}

export const setLanguages = (translations: Translations | undefined): void => {
  installed = translations ?? {}
}

// This reads own keys only, because a template may be called "constructor".
const find = (table: Translations | undefined, key: string): string | undefined => {
  const text: unknown = table && Object.hasOwn(table, key) ? table[key] : undefined
  return typeof text === 'string' ? text : undefined
}

/** Fills the placeholders literally and in one pass, so a value that contains "%s" or "$&" comes out unchanged. */
const fill = (text: string, values: Value[]) => {
  let next = 0
  return text.replace(/%s/g, () => String(values[next++] ?? ''))
}

const keyOf = (texts: readonly string[]) => texts.join('%s')

/** Translates a text into the current language; English is returned as written. Never call it at module load. */
export const translateTemplate: TranslationTag = (texts, ...values) => {
  const key = keyOf(texts)
  const table = sharedRegionConfig.locale === SupportedLocale.NL_NL ? dutch : undefined
  return fill(find(installed, key) || find(table, key) || key, values)
}

/** Makes a tag that translates from the given backend texts only. It returns an empty string for a missing text. */
export const t7e =
  (translations: Translations | undefined): TranslationTag =>
  (texts, ...values) =>
    fill(find(translations, keyOf(texts)) ?? '', values)

/** `useTranslation` falls back to this when the backend's texts have no translation. */
export const t7eFromString: TranslationTag = translateTemplate
