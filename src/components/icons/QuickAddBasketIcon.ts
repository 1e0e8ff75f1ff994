import { Colours } from '@/theme/colours'
import { createSvg } from './createSvg'

/** White, for the small add button. */
export const QuickAddBasketIcon = createSvg(
  `
  <svg viewBox="0 0 22 20">
    <path d="M1 1h2.6c.7 0 1.3.5 1.5 1.2L5.4 4h14.9a.9.9 0 0 1 .9 1.1l-1.7 7a1.5 1.5 0 0 1-1.5 1.2H7.6L7.9 15h10a.8.8 0 0 1 0 1.6H7.3c-.7 0-1.3-.5-1.4-1.2L3.5 2.6H1A.8.8 0 0 1 1 1Z"/>
    <circle cx="8.6" cy="18.2" r="1.6"/>
    <circle cx="16.6" cy="18.2" r="1.6"/>
  </svg>
`,
  { filled: true, color: Colours.WHITE, strokeWidth: 0 },
)
