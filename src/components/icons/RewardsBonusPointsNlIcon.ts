import { createSvg } from './createSvg'

export const RewardsBonusPointsNlIcon = createSvg(
  '<svg viewBox="0 0 40 40"><path d="M8 8h24v24h-24z"/></svg>',
)
