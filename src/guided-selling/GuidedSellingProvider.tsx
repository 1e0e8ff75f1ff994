import { useState, type PropsWithChildren } from 'react'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { GuidedSellingContext, type GuidedSellingConfig, type Question } from './guidedSelling'
import { generateQuestionKey } from './questionKey'

/** What is known of one campaign; answers and ways by question. */
type Quiz = {
  config?: GuidedSellingConfig
  answers?: Record<string, string[]>
  next?: Record<string, Question>
  previous?: Record<string, Question>
}

// A map, as campaigns are named by links: "constructor" would be found in any record.
type Quizzes = ReadonlyMap<string, Quiz>
const noQuizzes: Quizzes = new Map()

const isSamePage = (one: GuidedSellingConfig, other: GuidedSellingConfig | undefined) =>
  other !== undefined &&
  generateQuestionKey(one) === generateQuestionKey(other) &&
  one.campaign === other.campaign &&
  (one.resultsKey ?? '') === (other.resultsKey ?? '')

/** Where the shopper is in each quiz, and what was answered. It ends with the app, and with the shopper. */
export function GuidedSellingProvider({ children }: PropsWithChildren) {
  const [campaign, setCampaign] = useState('')
  const [quizzes, setQuizzes] = useState(noQuizzes)
  // Some ask about the shopper's health.
  useOnShopperGone(() => setQuizzes(noQuizzes), { atOnce: true })

  const { config, answers, next, previous } = quizzes.get(campaign) ?? {}
  const key = config && generateQuestionKey(config)

  /** Several changes may come out of one press: each starts from what the one before has left. */
  const change = (changed: (quiz: Quiz) => Quiz) =>
    setQuizzes((latest) => {
      const quiz = latest.get(campaign) ?? {}
      const result = changed(quiz)
      return result === quiz ? latest : new Map(latest).set(campaign, result)
    })

  return (
    <GuidedSellingContext
      value={{
        campaign,
        config,
        answers,
        selectedAnswers: key === undefined ? undefined : answers?.[key],
        nextQuestion: key === undefined ? undefined : next?.[key],
        prevQuestion: key === undefined ? undefined : previous?.[key],
        setCampaign,
        // The screen sets it again whenever it has changed, and must find an end.
        setConfig: (page) =>
          change((quiz) => (isSamePage(page, quiz.config) ? quiz : { ...quiz, config: page })),
        setNextQuestion: (group, number) => {
          if (key !== undefined)
            change((quiz) => ({ ...quiz, next: { ...quiz.next, [key]: { group, number } } }))
        },
        setPrevQuestion: (ofKey, group, number) =>
          change((quiz) => ({ ...quiz, previous: { ...quiz.previous, [ofKey]: { group, number } } })),
        setAnswers: (selection) => {
          if (key !== undefined)
            change((quiz) => ({ ...quiz, answers: { ...quiz.answers, [key]: selection } }))
        },
        clearAnswers: () =>
          setQuizzes(
            (latest) =>
              new Map(
                [...latest].map(([name, quiz]) => [name, { next: quiz.next, previous: quiz.previous }]),
              ),
          ),
      }}
    >
      {children}
    </GuidedSellingContext>
  )
}
