import { createSvg } from './createSvg'

export const ShareIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="18" cy="5" r="3"/>
    <circle cx="6" cy="12" r="3"/>
    <circle cx="18" cy="19" r="3"/>
    <path d="M8.6 10.5l6.8-4M8.6 13.5l6.8 4"/>
  </svg>
`)
