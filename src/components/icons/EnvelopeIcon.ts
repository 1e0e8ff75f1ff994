import { createSvg } from './createSvg'

export const EnvelopeIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="2" y="4.5" width="20" height="15" rx="3"/>
    <path d="M3 6.5l7.3 5.6a2.8 2.8 0 0 0 3.4 0L21 6.5"/>
  </svg>
`)
