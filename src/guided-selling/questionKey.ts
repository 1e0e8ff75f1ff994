import type { GuidedSellingConfig } from './guidedSelling'

/** Builds the key, such as "a-2", under which a campaign keeps a question's answers and its neighbours. */
export const generateQuestionKey = ({
  questionGroup = '',
  questionNumber = '',
}: GuidedSellingConfig): string => `${questionGroup}-${questionNumber}`
