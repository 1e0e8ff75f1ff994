import { createSvg } from './createSvg'

export const GiftIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="2.5" y="7.5" width="19" height="4.5" rx="1.5"/>
    <path d="M4.5 12v7A2.5 2.5 0 0 0 7 21.5h10a2.5 2.5 0 0 0 2.5-2.5v-7M12 7.5v14"/>
    <path d="M12 7.5C10.8 4.2 9.2 2.5 7.5 2.5a2.5 2.5 0 0 0 0 5M12 7.5c1.2-3.3 2.8-5 4.5-5a2.5 2.5 0 0 1 0 5"/>
  </svg>
`)
