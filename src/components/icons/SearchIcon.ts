import { createSvg } from './createSvg'

export const SearchIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="10.5" cy="10.5" r="8"/>
    <path d="M16.3 16.3 21.5 21.5"/>
  </svg>
`)
