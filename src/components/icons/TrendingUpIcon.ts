import { createSvg } from './createSvg'

export const TrendingUpIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M2 17.5 8.5 11l5 5L22 7.5"/>
    <path d="M15.5 7H22v6.5"/>
  </svg>
`)
