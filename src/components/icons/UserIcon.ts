import { createSvg } from './createSvg'

export const UserIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="12" cy="7" r="4.5"/>
    <path d="M3.5 21.5a8.5 7 0 0 1 17 0"/>
  </svg>
`)
