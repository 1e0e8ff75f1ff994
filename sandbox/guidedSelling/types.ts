import type { Words } from '../core/words'

export type Answer = {
  id: string
  text: Words
  /** The tip that the results show when this answer was chosen. */
  tip: Words
  /** The category from which the results take a product. */
  category?: string
  /** The question that follows. The default is the next number in group "a". */
  next?: { nextQuestionGroup: string; nextQuestionNumber: string }
}

export type Question = { title: Words; text?: Words; maxAnswers: number | string; answers: Answer[] }

type Picture = { theme: string; text: Words }

export type Campaign = {
  /** The name that the campaign's links use. */
  name: string
  /** The ids of the campaign's records start with this. */
  prefix: string
  theme: { light: `#${string}`; mid: string; dark: string }
  title: Words
  /** The number of steps, which is the same on every path through the quiz. */
  steps: number
  /** The questions are keyed by group and number, such as "a-1". */
  questions: Record<string, Question>
  hero: Record<'title' | 'blurb' | 'disclaimer', Words> & { duration: string; picture: string }
  cards: Picture[]
  results: Record<'title' | 'bundle' | 'spotlight' | 'caution' | 'images', Words> & {
    picture: string
    /** The default categories, used when no chosen answer names one. */
    categories: string[]
    spotlightFrom: string
    /** Names the article whose sections answer the frequently asked questions. */
    article: string
  }
}
