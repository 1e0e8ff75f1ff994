import { createSvg } from './createSvg'

export const NewShopTabIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M1.5 5h5M1.5 11.5H4M1.5 18h5"/>
    <circle cx="14.5" cy="11" r="6.5"/>
    <path d="M19.2 15.7l3.3 3.8"/>
  </svg>
`)
