import { createSvg } from './createSvg'

export const RewardsBonusPointsIcon = createSvg(
  '<svg viewBox="0 0 41 42"><path d="M8.2 8.4h24.6v25.2h-24.6z"/></svg>',
  { filled: true, strokeWidth: 0.3 },
)
