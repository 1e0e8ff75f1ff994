import type { AskForReview } from './types'

/** Browsers have no app store to rate the app in. */
export const askForReview: AskForReview = async () => undefined
