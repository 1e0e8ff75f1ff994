import { createSvg } from './createSvg'

export const FilterIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M3 4.5h18l-7 8.5v5l-4 2.5V13z"/>
  </svg>
`)
