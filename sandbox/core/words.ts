import type { Site } from '../regions/sites'

/** A text in the languages of the sites. */
export type Words = readonly [english: string, dutch: string]

export const inLanguageOf =
  ({ language }: Site) =>
  ([english, dutch]: Words) =>
    language.languageCode === 'nl' ? dutch : english

/** In Dutch "ij" is one letter: "IJzer". */
export const capitalised = (text: string) => text.replace(/^(ij|.)/, (letter) => letter.toUpperCase())
