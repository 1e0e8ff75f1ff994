/**
 * Lets the system ask for a rating in its shop, if it wants to: it decides by itself how often that may be. Never rejects.
 */
export type AskForReview = () => Promise<void>
