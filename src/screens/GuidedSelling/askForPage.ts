import { getAnswerTime, queryKey } from '@/backend/answerTimes'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { GetGuidedSellingDocument } from '@/backend/documents/GetGuidedSelling.generated'
import { SubmitGuidedSellingResultsDocument } from '@/backend/documents/SubmitGuidedSellingResults.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { sendWrite } from '@/backend/sendWrite'
import type { GuidedSelling } from '@/guided-selling/guidedSelling'
import type { GuidedSellingPage } from '@/smart-components/GuidedSelling/GuidedSelling'

type Answers = GuidedSelling['answers']

/** Fetches a campaign's start page. The question screens read it too. */
export async function askForStart(
  campaign: string,
  { isRetry }: { isRetry: boolean },
): Promise<GuidedSellingPage | null | undefined> {
  const query = GetGuidedSellingDocument
  const { data } = await graphqlClient.query({
    query,
    ...askAgainIfNull(query, { campaign }),
    // The cached page may be what has failed.
    ...(isRetry && { fetchPolicy: 'network-only' }),
  })
  return data?.guidedSelling
}

/** When a campaign's start page was last fetched. */
export const startFetchedAt = (campaign: string) => getAnswerTime(queryKey('GetGuidedSelling', { campaign }))

/** Fetches the results that a link names. They depend on the answers, so they are never taken from the cache. */
export async function askForResults(campaign: string, resultsKey: string, answers: Answers) {
  const { data } = await graphqlClient.query({
    query: GetGuidedSellingDocument,
    variables: { campaign, resultsKey, answers },
    fetchPolicy: 'network-only',
  })
  return data?.guidedSelling
}

export async function submitAnswers(campaign: string, answers: Answers) {
  const { record } = await sendWrite(SubmitGuidedSellingResultsDocument, { campaign, answers })
  return record
}
