/*
 * Builds a lightning bolt icon from an SVG outline with a stroke width of 2.
 */
import { createSvg } from '@/components/icons/createSvg'

export const LightningIcon = createSvg(
  `
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M13.5 2 4 13.5h7L10.5 22 20 10.5h-7Z"/>
  </svg>
`,
  { strokeWidth: 2 },
)
