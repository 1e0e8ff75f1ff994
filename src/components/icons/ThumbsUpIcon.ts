import { createSvg } from './createSvg'

export const ThumbsUpIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M3 11h4v10H3z"/>
    <path d="M7 11l4.2-8a2.8 2.8 0 0 1 2.8 2.8V9h5.3a2 2 0 0 1 2 2.3l-1.3 8a2 2 0 0 1-2 1.7H7z"/>
  </svg>
`)
