import { articles, type Article } from '../assortment/articles'
import { brands } from '../assortment/brands'
import type { Words } from '../core/words'

/** Splits into lower-case words without accents and apostrophes: "Women’s Crème" gives "womens" and "creme". */
export const wordsOf = (text: string): string[] =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f’']/g, '')
    .match(/[\p{L}\p{N}]+/gu) ?? []

const fillers = new Set(wordsOf('a an and for from of the with de een en het in met uit van voor'))

/** "vitamins" and "vitaminen" mean "vitamin". */
const singular = (word: string) => word.replace(/(?<=.{4})e[ns]$|(?<=.{3})s$/, '')

/** Tests whether a query word matches the start of a word, or a part of a compound such as "eiwitpoeder". */
const means = (asked: string) => {
  const stem = singular(asked)
  return (word: string) =>
    asked.length < 3 ? word === asked : word.startsWith(stem) || (stem.length > 4 && word.includes(stem))
}

/**
 * Scores how well texts in both languages match a query: at least 1 when they hold all of its words, and 0 when one is
 * missing. Texts that come later in the list weigh more.
 */
export function fitOf(query: string) {
  const words = wordsOf(query)
  const telling = words.filter((word) => !fillers.has(word))
  // A single word, even of a letter or two, matches everything that begins with it.
  const tests =
    words.length === 1
      ? words.map((asked) => (word: string) => means(asked)(word) || word.startsWith(asked))
      : telling.map(means)
  return (texts: string[][]) => {
    const places = tests.map((test) => texts.findLastIndex((text) => text.some(test)))
    return !tests.length || places.includes(-1) ? 0 : places.reduce((sum, place) => sum + place + 1, 0)
  }
}

const bothOf = (texts: Words[]) =>
  texts.flatMap((words) => words.flatMap(wordsOf)).filter((word) => !fillers.has(word))

const textsOf = ({ substance, trail, brand, name }: Article) => [
  bothOf([substance.name]),
  bothOf(trail.map((category) => category.name)),
  wordsOf(brands[brand].name),
  bothOf([name]),
]

const index = articles.map((article) => ({ skuId: article.skuId, texts: textsOf(article) }))

/** Searches ingredient, category, brand and name in both languages, and returns the scores by SKU id. */
export function findSkus(query: string): Map<string, number> {
  const fit = fitOf(query)
  return new Map(
    index.map(({ skuId, texts }) => [skuId, fit(texts)] as const).filter(([, found]) => found > 0),
  )
}
