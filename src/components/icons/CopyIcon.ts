import { createSvg } from './createSvg'

export const CopyIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="9" y="9" width="12" height="12" rx="3"/>
    <path d="M5.5 15A2.5 2.5 0 0 1 3 12.5V6a3 3 0 0 1 3-3h6.5A2.5 2.5 0 0 1 15 5.5"/>
  </svg>
`)
