import { createSvg } from './createSvg'

export const DeliveryVanIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M4 17.5H3.5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2v10.5H9"/>
    <path d="M14.5 9h3.3a2 2 0 0 1 1.7.9l2.6 3.9a2 2 0 0 1 .4 1.2v.5a2 2 0 0 1-2 2"/>
    <circle cx="6.5" cy="17.8" r="2.5"/>
    <circle cx="17.8" cy="17.8" r="2.5"/>
  </svg>
`)
