import { createSvg } from './createSvg'

export const LocationPinIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path fill-rule="evenodd" d="M20 10c0 5-4.3 9.1-6.7 11.4a1.9 1.9 0 0 1-2.6 0C8.3 19.1 4 15 4 10a8 8 0 0 1 16 0ZM9 10a3 3 0 0 0 6 0 3 3 0 0 0-6 0Z"/>
  </svg>
`)
