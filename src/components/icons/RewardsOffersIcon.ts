import { createSvg } from './createSvg'

export const RewardsOffersIcon = createSvg(
  '<svg viewBox="0 0 42 42"><path d="M8.4 8.4h25.2v25.2h-25.2z"/></svg>',
  { filled: true },
)
