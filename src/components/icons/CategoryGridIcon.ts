import { createSvg } from './createSvg'

export const CategoryGridIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linejoin="round">
    <rect x="3" y="3" width="7" height="7" rx="1.5"/>
    <rect x="13" y="3" width="7" height="7" rx="1.5"/>
    <rect x="3" y="13" width="7" height="7" rx="1.5"/>
    <rect x="13" y="13" width="7" height="7" rx="1.5"/>
  </svg>
`)
