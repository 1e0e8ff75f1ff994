import { createSvg } from './createSvg'

export const WeightManagementIcon = createSvg(
  `<svg viewBox="0 0 24 24">
    <path d="M2 6.8a4.8 4.8 0 0 1 4.8-4.8h10.4a4.8 4.8 0 0 1 4.8 4.8v10.4a4.8 4.8 0 0 1-4.8 4.8h-10.4a4.8 4.8 0 0 1-4.8-4.8ZM6.3 11.6h11.4a1 1 0 0 0 .9-1.2a6.8 6.8 0 0 0-13.2 0a1 1 0 0 0 .9 1.2ZM11.36 9.72l1.9-2.5a.8 .8 0 0 1 1.28 .96l-1.9 2.5a.8 .8 0 0 1-1.28-.96Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
