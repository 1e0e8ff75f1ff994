import { createSvg } from './createSvg'

export const RepeatIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M17 2l4 4-4 4M3 11.500V10a4 4 0 0 1 4-4h14M7 22l-4-4 4-4M21 12.500V14a4 4 0 0 1-4 4H3"/>
  </svg>
`)
