import { createSvg } from './createSvg'

export const GiftBoxIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="2.5" y="8" width="19" height="4" rx="1"/>
    <path d="M4.5 12v8a1.5 1.5 0 0 0 1.5 1.5h12a1.5 1.5 0 0 0 1.5-1.5v-8M12 8v13.5"/>
    <path d="M12 8C11 4.6 9.3 2.5 7.6 2.8 5.4 3.2 5.6 7 12 8c6.4-1 6.6-4.8 4.4-5.2C14.7 2.5 13 4.6 12 8z"/>
  </svg>
`)
