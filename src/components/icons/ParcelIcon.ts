import { createSvg } from './createSvg'

export const ParcelIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M3 8.5h18v10a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 18.5Z"/>
    <path d="M3 8.5l2.1-4.2A2.3 2.3 0 0 1 7.2 3h9.6a2.3 2.3 0 0 1 2.1 1.3L21 8.5M12 3v10.5"/>
  </svg>
`)
