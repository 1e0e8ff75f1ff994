import { ReviewSubmitDocument } from '@/backend/documents/reviewSubmit.generated'
import { sendWrite } from '@/backend/sendWrite'
import { getUniqueId } from '@/utils/device'
import { logError, messageOf } from '@/utils/log'
import type { ReviewValues } from './ReviewForm'

/**
 * Sends a review. Each shopper can review a product once, so after a lost response another try ends as a "duplicate".
 */
export async function sendReview(
  productId: string,
  { rating, title, text, nickname }: ReviewValues,
): Promise<'accepted' | 'duplicate'> {
  const input = {
    productId,
    rating: Number(rating),
    title,
    reviewText: text,
    userNickname: nickname,
    deviceFingerprint: getUniqueId(),
  }
  try {
    await sendWrite(ReviewSubmitDocument, { input })
    return 'accepted'
  } catch (failure) {
    if (messageOf(failure).toLowerCase().includes('error_duplicate_submission')) return 'duplicate'
    logError({ scope: 'Reviews', message: 'A review was not sent', error: failure })
    throw failure
  }
}
