import { createSvg } from './createSvg'

export const ChevronLeftIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M15.5 5l-7 7 7 7"/>
  </svg>
`)
