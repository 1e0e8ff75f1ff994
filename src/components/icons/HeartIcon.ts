import { createSvg } from './createSvg'

export const HeartIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M12 21.2C8.5 18.5 2 14 2 8.7A5.5 5.5 0 0 1 7.5 3.2c1.9 0 3.5.9 4.5 2.5 1-1.6 2.6-2.5 4.5-2.5A5.5 5.5 0 0 1 22 8.7c0 5.3-6.5 9.8-10 12.5Z"/>
  </svg>
`)
