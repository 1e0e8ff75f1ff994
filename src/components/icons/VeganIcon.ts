import { createSvg } from './createSvg'

export const VeganIcon = createSvg(
  `<svg viewBox="0 0 24 24">
    <path d="M12.8 14.5a8.6 8.6 0 0 1 9.2-12a8.6 8.6 0 0 1-9.2 12ZM11 17.5a8 8 0 0 1-9-9.5a8 8 0 0 1 9 9.5ZM11 21v-3a13 13 0 0 1 .78-4.45a1 1 0 0 1 1.88 .69a11 11 0 0 0-.66 3.76v3a1 1 0 0 1-2 0Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
