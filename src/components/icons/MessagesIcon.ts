import { createSvg } from './createSvg'

export const MessagesIcon = createSvg(`
  <svg viewBox="0 0 45 43" stroke-linecap="round" stroke-linejoin="round">
    <rect x="3" y="16" width="39" height="24.5" rx="4.5"/>
    <path d="M10.6 16L9.24 7.39A2.5 2.5 0 0 1 11.32 4.53L30.08 1.56A2.5 2.5 0 0 1 32.94 3.63L34.9 16"/>
    <path d="M15 8.6L27.84 6.57M15.61 12.45L23.02 11.28"/>
    <path d="M5 19.5l14.2 11a5.4 5.4 0 0 0 6.6 0L40 19.5"/>
  </svg>
`)
