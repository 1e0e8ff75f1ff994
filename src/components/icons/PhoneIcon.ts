import { createSvg } from './createSvg'

export const PhoneIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M5 2.5h2.9a2 2 0 0 1 1.9 1.3l1.2 3.3a2 2 0 0 1-.5 2.1L9 10.7a14 14 0 0 0 4.3 4.3l1.5-1.5a2 2 0 0 1 2.1-.5l3.3 1.2a2 2 0 0 1 1.3 1.9V19a2.5 2.5 0 0 1-2.5 2.5C10.2 21.5 2.5 13.8 2.5 5A2.5 2.5 0 0 1 5 2.5Z"/>
  </svg>
`)
