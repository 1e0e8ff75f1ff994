import type { GuidedSellingConfig } from './guidedSelling'

/** What answers and ways are kept under within a campaign: "a-2". */
export const generateQuestionKey = ({
  questionGroup = '',
  questionNumber = '',
}: GuidedSellingConfig): string => `${questionGroup}-${questionNumber}`
