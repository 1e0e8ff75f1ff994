import type { Words } from '../assortment/words'

export type Answer = {
  id: string
  text: Words
  /** What the results say to whoever chose it. */
  tip: Words
  /** Where the results take a product from. */
  category?: string
  /** Where it leads; without it to the next number in group "a". */
  next?: { nextQuestionGroup: string; nextQuestionNumber: string }
}

export type Question = { title: Words; text?: Words; maxAnswers: number | string; answers: Answer[] }

type Picture = { theme: string; text: Words }

export type Campaign = {
  /** As in its links. */
  name: string
  /** Begins the ids of its records. */
  prefix: string
  theme: { light: `#${string}`; mid: string; dark: string }
  title: Words
  /** However one goes through the quiz. */
  steps: number
  /** By group and number. */
  questions: Record<string, Question>
  hero: Record<'title' | 'blurb' | 'disclaimer', Words> & { duration: string; picture: string }
  cards: Picture[]
  results: Record<'title' | 'bundle' | 'spotlight' | 'caution' | 'images', Words> & {
    picture: string
    /** For whoever chose nothing that can be bought. */
    categories: string[]
    spotlightFrom: string
    /** Of the article whose parts answer what is often asked. */
    article: string
  }
}
