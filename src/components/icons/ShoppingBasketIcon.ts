import { createSvg } from './createSvg'

export const ShoppingBasketIcon = createSvg(`
  <svg viewBox="0 0 46 45" stroke-linecap="round" stroke-linejoin="round">
    <path d="M4.5 16.5h37a2 2 0 0 1 2 2v2a2 2 0 0 1-2 2h-37a2 2 0 0 1-2-2v-2a2 2 0 0 1 2-2Z"/>
    <path d="m5.5 22.5 3.2 16.6a3.5 3.5 0 0 0 3.4 2.9h21.8a3.5 3.5 0 0 0 3.4-2.9l3.2-16.6"/>
    <path d="M15.5 28v8.5M23 28v8.5M30.5 28v8.5"/>
    <path d="M11 16.5 18.5 3M35 16.5 27.5 3"/>
  </svg>
`)
