import { createSvg } from './createSvg'

export const BrandTagIcon = createSvg(`
  <svg stroke-linecap="round" stroke-linejoin="round">
    <path d="M2 3.5A1.5 1.5 0 0 1 3.5 2h6.3a1.5 1.5 0 0 1 1.06.44l6.7 6.7a1.5 1.5 0 0 1 0 2.12l-6.3 6.3a1.5 1.5 0 0 1-2.12 0l-6.7-6.7A1.5 1.5 0 0 1 2 9.8Z"/>
    <path d="M6.3 6.3h.01"/>
  </svg>
`)
