import { createSvg } from './createSvg'

export const ChevronRightIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M8.5 5l7 7-7 7"/>
  </svg>
`)
