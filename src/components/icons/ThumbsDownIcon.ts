import { createSvg } from './createSvg'

export const ThumbsDownIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M21 13h-4V3h4z"/>
    <path d="M17 13l-4.2 8a2.8 2.8 0 0 1-2.8-2.8V15H4.7a2 2 0 0 1-2-2.3l1.3-8A2 2 0 0 1 6 3h11z"/>
  </svg>
`)
