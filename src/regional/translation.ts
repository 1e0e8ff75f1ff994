import { sharedRegionConfig, SupportedLocale } from './sharedRegionConfig'

type Value = string | number | null | undefined

/** Called as a tag: t7e`${name} added to basket`. A list of texts made at run time is as good. */
export type TranslationTag = (texts: readonly string[], ...values: Value[]) => string

/** What the backend sends for the current language: English template, placeholders as "%s", to text. */
export type Translations = Readonly<Record<string, string>>

let installed: Translations = {}
let dutch: Translations | undefined

/** The app's own Dutch texts. Only who reads them loads them. */
export async function loadOwnTexts(locale: string = sharedRegionConfig.locale): Promise<void> {
  if (locale === SupportedLocale.NL_NL) dutch ??= (await import('./dutch/dictionary')).dutch
}

export const setLanguages = (translations: Translations | undefined): void => {
  installed = translations ?? {}
}

// Own keys only: a template may be called "constructor".
const find = (table: Translations | undefined, key: string): string | undefined => {
  const text: unknown = table && Object.hasOwn(table, key) ? table[key] : undefined
  return typeof text === 'string' ? text : undefined
}

/** In one pass and literally: a value that holds "%s" or "$&" comes out as it is. */
const fill = (text: string, values: Value[]) => {
  let next = 0
  return text.replace(/%s/g, () => String(values[next++] ?? ''))
}

const keyOf = (texts: readonly string[]) => texts.join('%s')

/** Texts of the app in the current language; English ones as they are written. Never call it at module load. */
export const translateTemplate: TranslationTag = (texts, ...values) => {
  const key = keyOf(texts)
  const table = sharedRegionConfig.locale === SupportedLocale.NL_NL ? dutch : undefined
  return fill(find(installed, key) || find(table, key) || key, values)
}

/** The tag over what one answer of the backend holds; empty for a text that it lacks. */
export const t7e =
  (translations: Translations | undefined): TranslationTag =>
  (texts, ...values) =>
    fill(find(translations, keyOf(texts)) ?? '', values)

/** For what the tag of one answer left empty. */
export const t7eFromString: TranslationTag = translateTemplate
