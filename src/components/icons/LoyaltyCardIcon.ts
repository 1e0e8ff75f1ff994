import { createSvg } from './createSvg'

export const LoyaltyCardIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linejoin="round">
    <rect x="2" y="4.5" width="20" height="15" rx="3" fill="#81C390" stroke="#00594C" stroke-width="2"/>
    <path d="M2 9.5h20" stroke="#00594C" stroke-width="2"/>
  </svg>
`)
