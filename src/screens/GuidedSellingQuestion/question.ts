import { useState } from 'react'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  GetGuidedSellingDocument,
  useGetGuidedSellingQuery,
} from '@/backend/documents/GetGuidedSelling.generated'
import { useGuidedSellingContext, type GuidedSellingConfig } from '@/guided-selling/guidedSelling'

/**
 * Returns the question that the quiz has reached, even while another tab's quiz is the current one. It starts with the
 * given question.
 */
export function useConfig({ campaign = '', questionGroup, questionNumber }: GuidedSellingConfig) {
  const quiz = useGuidedSellingContext()
  const isCurrent = quiz.campaign === campaign
  const [last, setLast] = useState<GuidedSellingConfig>({ campaign, questionGroup, questionNumber })
  if (isCurrent && quiz.config && quiz.config !== last) setLast(quiz.config)
  return { config: (isCurrent && quiz.config) || last, isCurrent }
}

/**
 * Returns the query variables of a question's page. An empty results key is left out, or going back would fetch the
 * page again.
 */
export const pageOf = ({ campaign, questionGroup, questionNumber }: GuidedSellingConfig) => ({
  campaign,
  questionGroup,
  questionNumber,
})

/** Reads the campaign's start page, which holds the number of questions and their colour. */
export function useStart(campaign = '', fetchPolicy?: 'cache-only') {
  const options = askAgainIfNull(GetGuidedSellingDocument, { campaign })
  const { data, ...query } = useGetGuidedSellingQuery({
    ...options,
    fetchPolicy: fetchPolicy ?? options.fetchPolicy,
  })
  return { ...query, start: data?.guidedSelling }
}
