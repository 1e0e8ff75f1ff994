import { useState } from 'react'
import { useGetGuidedSellingQuery } from '@/backend/documents/GetGuidedSelling.generated'
import { useGuidedSellingContext, type GuidedSellingConfig } from '@/guided-selling/guidedSelling'

/** The question that the quiz has come to, also while another tab's quiz is the current one; at first the one given. */
export function useConfig({ campaign = '', questionGroup, questionNumber }: GuidedSellingConfig) {
  const quiz = useGuidedSellingContext()
  const isCurrent = quiz.campaign === campaign
  const [last, setLast] = useState<GuidedSellingConfig>({ campaign, questionGroup, questionNumber })
  if (isCurrent && quiz.config && quiz.config !== last) setLast(quiz.config)
  return { config: (isCurrent && quiz.config) || last, isCurrent }
}

/** The variables of a question's page. An empty results key is left out, or the way back would ask for it once more. */
export const pageOf = ({ campaign, questionGroup, questionNumber }: GuidedSellingConfig) => ({
  campaign,
  questionGroup,
  questionNumber,
})

/** What the campaign begins with: it knows how many questions there are, and their colour. */
export function useStart(campaign = '', fetchPolicy?: 'cache-only') {
  const { data, ...query } = useGetGuidedSellingQuery({ variables: { campaign }, fetchPolicy })
  return { ...query, start: data?.guidedSelling }
}
