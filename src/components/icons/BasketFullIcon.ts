import { createSvg } from './createSvg'

export const BasketFullIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M1.5 3h2.2a1.8 1.8 0 0 1 1.8 1.5l1.8 10.1A2 2 0 0 0 9.2 16.2h8.7a2 2 0 0 0 1.9-1.5l2-7.7H6"/>
    <path d="M10.5 7V4A1.5 1.5 0 0 1 12 2.5h4A1.5 1.5 0 0 1 17.5 4v3"/>
    <circle cx="9.5" cy="20.5" r="1"/>
    <circle cx="17.5" cy="20.5" r="1"/>
    <path d="M9.5 20.5h.01M17.5 20.5h.01"/>
  </svg>
`)
