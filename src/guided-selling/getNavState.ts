import { translateTemplate } from '@/regional/translation'
import type { GuidedSellingConfig, Question } from './guidedSelling'

type Place = {
  campaign?: string
  questionGroup?: string
  /** How many questions lead to the results. */
  steps?: number | null
  current: number | string
}
type Texts = { prev?: { text?: string }; next?: { text?: string } }
type Step = { config: GuidedSellingConfig; text: string }

/**
 * Works out where "back" and "next" lead from a question: to the recorded questions, or else by number in its group.
 */
export function getNavState(
  { campaign = '', questionGroup, steps, current }: Place,
  prevQuestion?: Question,
  nextQuestion?: Question,
  texts?: Texts,
): { prev: Step; next: Step } {
  const number = Number(current)
  return {
    prev: {
      config: {
        campaign,
        questionNumber: prevQuestion?.number || `${number - 1}`,
        questionGroup: prevQuestion?.group || questionGroup,
      },
      text: texts?.prev?.text || translateTemplate`Go Back`,
    },
    next: {
      config: {
        campaign,
        questionNumber: nextQuestion?.number || `${number + 1}`,
        questionGroup: nextQuestion?.group || questionGroup,
        resultsKey: steps === number ? '/results' : '',
      },
      text: texts?.next?.text || translateTemplate`Next Question`,
    },
  }
}
