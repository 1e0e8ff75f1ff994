import { createSvg } from './createSvg'

export const BinIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M3.5 6h17M8.5 6V4a1.5 1.5 0 0 1 1.5-1.5h4A1.5 1.5 0 0 1 15.5 4v2"/>
    <path d="M5.5 6l.9 13.2a2.5 2.5 0 0 0 2.5 2.3h6.2a2.5 2.5 0 0 0 2.5-2.3L18.5 6M10 10.5v6.5M14 10.5v6.5"/>
  </svg>
`)
