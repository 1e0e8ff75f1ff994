import { createSvg } from './createSvg'

export const RewardsPointsIcon = createSvg(
  '<svg viewBox="0 0 44 42"><path d="M8.8 8.4h26.4v25.2h-26.4z"/></svg>',
  { filled: true },
)
