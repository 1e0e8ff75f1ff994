import { createSvg } from './createSvg'

export const AlertInfoIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="12" cy="12" r="10"/>
    <path d="M12 16v-4M12 8h.01"/>
  </svg>
`)
