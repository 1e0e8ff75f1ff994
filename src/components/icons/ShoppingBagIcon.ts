import { createSvg } from './createSvg'

export const ShoppingBagIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M5.9 7.5h12.2a2 2 0 0 1 2 1.8l.9 10a2.5 2.5 0 0 1-2.5 2.7H5.5A2.5 2.5 0 0 1 3 19.3l.9-10a2 2 0 0 1 2-1.8Z"/>
    <path d="M8 11.5V6a4 4 0 0 1 8 0v5.5"/>
  </svg>
`)
