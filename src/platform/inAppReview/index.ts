import { isAvailableAsync, requestReview } from 'expo-store-review'
import type { AskForReview } from './types'

export const askForReview: AskForReview = async () => {
  try {
    if (await isAvailableAsync()) await requestReview()
  } catch {
    // Nothing depends on the rating prompt, so a failure is ignored.
  }
}
