import { useState, type PropsWithChildren } from 'react'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { GuidedSellingContext, type GuidedSellingConfig, type Question } from './guidedSelling'
import { generateQuestionKey } from './questionKey'

/** The state of one campaign. Answers and the next and previous questions are kept by question key. */
type Quiz = {
  config?: GuidedSellingConfig
  answers?: Record<string, string[]>
  next?: Record<string, Question>
  previous?: Record<string, Question>
}

// This is a Map because campaign names come from links, and "constructor" would be found in any plain object.
type Quizzes = ReadonlyMap<string, Quiz>
const noQuizzes: Quizzes = new Map()

const isSamePage = (one: GuidedSellingConfig, other: GuidedSellingConfig | undefined) =>
  other !== undefined &&
  generateQuestionKey(one) === generateQuestionKey(other) &&
  one.campaign === other.campaign &&
  (one.resultsKey ?? '') === (other.resultsKey ?? '')

/** Keeps the shopper's position and answers in each quiz, until the app closes or the shopper signs out. */
export function GuidedSellingProvider({ children }: PropsWithChildren) {
  const [campaign, setCampaign] = useState('')
  const [quizzes, setQuizzes] = useState(noQuizzes)
  // The answers are dropped at once, because some quizzes ask about the shopper's health.
  useOnShopperGone(() => setQuizzes(noQuizzes), { atOnce: true })

  const { config, answers, next, previous } = quizzes.get(campaign) ?? {}
  const key = config && generateQuestionKey(config)

  /** One press may cause several changes, so each builds on the result of the one before. */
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
        answersOf: (name) => quizzes.get(name)?.answers,
        selectedAnswers: key === undefined ? undefined : answers?.[key],
        nextQuestion: key === undefined ? undefined : next?.[key],
        prevQuestion: key === undefined ? undefined : previous?.[key],
        setCampaign,
        // The screen sets the config after every change, so an equal one must be ignored to avoid an endless loop.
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
