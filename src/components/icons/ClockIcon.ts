import { createSvg } from './createSvg'

export const ClockIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="12" cy="12" r="10"/>
    <path d="M12 6.5V12l3.5 2.5"/>
  </svg>
`)
