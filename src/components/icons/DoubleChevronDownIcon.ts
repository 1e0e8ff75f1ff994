import { createSvg } from './createSvg'

export const DoubleChevronDownIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M6 5.5l6 6 6-6M6 12.5l6 6 6-6"/>
  </svg>
`)
