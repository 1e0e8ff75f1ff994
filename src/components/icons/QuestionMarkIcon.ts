import { createSvg } from './createSvg'

export const QuestionMarkIcon = createSvg(
  '<svg viewBox="2 3 19 18"><path d="M5.8 6.6h11.4v10.8h-11.4z"/></svg>',
)
