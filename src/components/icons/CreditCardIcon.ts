import { createSvg } from './createSvg'

export const CreditCardIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="2" y="4.5" width="20" height="15" rx="3"/>
    <path d="M2 9.5h20M6 15h3"/>
  </svg>
`)
