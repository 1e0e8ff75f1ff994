import { ReviewSubmitDocument } from '@/backend/documents/reviewSubmit.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { getUniqueId } from '@/utils/device'
import { logError, messageOf } from '@/utils/log'
import type { ReviewValues } from './ReviewForm'

/** Sends a review. Each shopper can review a product once. */
export async function submitReview(
  productId: string,
  { rating, title, text, nickname }: ReviewValues,
): Promise<'accepted' | 'duplicate' | 'failed'> {
  const input = {
    productId,
    rating: Number(rating),
    title,
    reviewText: text,
    userNickname: nickname,
    deviceFingerprint: getUniqueId(),
  }
  try {
    const { data } = await graphqlClient.mutate({ mutation: ReviewSubmitDocument, variables: { input } })
    return data?.reviewSubmit ? 'accepted' : 'failed'
  } catch (failure) {
    if (messageOf(failure).toLowerCase().includes('error_duplicate_submission')) return 'duplicate'
    logError({ scope: 'Reviews', message: 'A review was not sent', error: failure })
    return 'failed'
  }
}
