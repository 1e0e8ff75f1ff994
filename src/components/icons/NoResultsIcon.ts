import { createSvg } from './createSvg'

export const NoResultsIcon = createSvg(`
  <svg viewBox="0 0 47 46" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="21" cy="20.5" r="11.5"/>
    <path d="M29.4 28.9 37 36.5M17.4 16.9l7.2 7.2M24.6 16.9l-7.2 7.2"/>
  </svg>
`)
