import { createSvg } from './createSvg'

export const OffersIcon = createSvg(
  `<svg viewBox="0 0 24 24">
    <path d="M11.56 2.63a2.2 2.2 0 0 1 1.54-.63h6.3a2.6 2.6 0 0 1 2.6 2.6v6.3a2.2 2.2 0 0 1-.63 1.54l-7.87 8.03a2.4 2.4 0 0 1-3.41 .02l-6.58-6.58a2.4 2.4 0 0 1 .02-3.41ZM15.2 6.9a1.9 1.9 0 0 0 3.8 0a1.9 1.9 0 0 0-3.8 0Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
