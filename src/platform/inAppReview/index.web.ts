import type { AskForReview } from './types'

/** Browsers have no shop to rate it in. */
export const askForReview: AskForReview = async () => undefined
