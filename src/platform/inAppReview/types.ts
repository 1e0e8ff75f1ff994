/**
 * Lets the system ask for a rating in its app store. The system decides whether and how often it does. Never rejects.
 */
export type AskForReview = () => Promise<void>
