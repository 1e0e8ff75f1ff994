import { createContext, use } from 'react'
import { syncNoop } from '@/utils/noop'

/** A question's place in its campaign. */
export type Question = { group?: string; number?: string }

/** Which page of a quiz is shown. */
export type GuidedSellingConfig = {
  campaign?: string
  questionGroup?: string
  questionNumber?: string
  resultsKey?: string
}

export type GuidedSelling = {
  /** The campaign that the other fields describe. An open quiz makes itself the current one when it gets the focus. */
  campaign: string
  config?: GuidedSellingConfig
  /** The answers to the question shown. `answers` holds those of the whole campaign, by question key. */
  selectedAnswers?: string[]
  answers?: Record<string, string[]>
  /** Returns the answers of a campaign, also while another one is the current one. */
  answersOf(campaign: string): Record<string, string[]> | undefined
  nextQuestion?: Question
  prevQuestion?: Question
  setCampaign(campaign: string): void
  setConfig(config: GuidedSellingConfig): void
  setNextQuestion(group: string, number: string): void
  setPrevQuestion(key: string, group: string, number: string): void
  setAnswers(answers: string[]): void
  clearAnswers(): void
}

export const defaultContext: GuidedSelling = {
  campaign: '',
  config: {},
  selectedAnswers: [],
  answers: {},
  answersOf: () => undefined,
  nextQuestion: {},
  prevQuestion: {},
  setCampaign: syncNoop(),
  setConfig: syncNoop(),
  setNextQuestion: syncNoop(),
  setPrevQuestion: syncNoop(),
  setAnswers: syncNoop(),
  clearAnswers: syncNoop(),
}

export const GuidedSellingContext = createContext(defaultContext)
export const useGuidedSellingContext = (): GuidedSelling => use(GuidedSellingContext)
