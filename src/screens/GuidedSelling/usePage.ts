import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useGuidedSellingContext, type GuidedSellingConfig } from '@/guided-selling/guidedSelling'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import type { GuidedSellingPage } from '@/smart-components/GuidedSelling/GuidedSelling'
import { isOutdated, useFreshnessCheck } from '@/utils/freshness'
import { askForResults, askForStart, startFetchedAt, submitAnswers } from './askForPage'

type Shown = {
  results?: GuidedSellingConfig
  answers?: object
  page?: GuidedSellingPage | null
}

/**
 * Returns a campaign's start page or, once its questions are answered, its results. Results are fetched again each time
 * the screen gains focus. While it has the focus, its campaign is the current one.
 */
export function usePage(campaign: string, resultsKey?: string, results?: GuidedSellingConfig) {
  const quiz = useGuidedSellingContext()
  const { setCampaign } = quiz
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) setCampaign(campaign)
  }, [isFocused, campaign, setCampaign])
  // Until the context has switched to this campaign, it describes another quiz.
  const isReady = isFocused && quiz.campaign === campaign
  const isStart = !results && !resultsKey
  const answers = isStart ? undefined : quiz.answersOf(campaign)

  const [shown, setShown] = useState<Shown>()
  const [isAsking, setAsking] = useState(false)
  const lastAsked = useRef(0)
  const isAnswered = shown !== undefined && shown.results === results && shown.answers === answers
  const page = isAnswered ? shown.page : undefined

  const ask = async ({ isRetry = false, isSilent = false } = {}) => {
    const own = ++lastAsked.current
    if (!isSilent) setAsking(true)
    const asked = results
      ? submitAnswers(campaign, answers)
      : resultsKey
        ? askForResults(campaign, resultsKey, answers)
        : askForStart(campaign, { isRetry })
    const answer = await asked.catch(() => undefined)
    if (own !== lastAsked.current) return
    setAsking(false)
    // If the request fails, the results already shown for the same answers are kept.
    setShown({ results, answers, page: answer ?? page })
  }
  const askOnFocus = useEffectEvent(() => {
    // Results stay visible meanwhile, unless the answers have changed.
    if (!isStart || !page) void ask({ isSilent: Boolean(page) })
  })
  useEffect(() => {
    if (isReady) askOnFocus()
  }, [isReady, results, answers])

  useFreshnessCheck(
    () => {
      if (isStart && page && !isAsking && isOutdated(startFetchedAt(campaign)))
        void ask({ isRetry: true, isSilent: true })
    },
    // The page may come from the cache, so its age is checked once it is shown.
    page ? campaign : undefined,
  )

  const loading = isAsking || !isAnswered
  const isEmpty = !page?.areas?.some(Boolean) && !page?.navigation?.next?.config
  return { isReady, page, loading, hasFailed: !loading && isEmpty, retry: () => void ask({ isRetry: true }) }
}
