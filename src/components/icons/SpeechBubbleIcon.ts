import { createSvg } from './createSvg'

export const SpeechBubbleIcon = createSvg(`
  <svg stroke-linecap="round" stroke-linejoin="round">
    <path d="M4.5 2h9A2.5 2.5 0 0 1 16 4.5v6a2.5 2.5 0 0 1-2.5 2.5H8l-4 3.5V13A2.5 2.5 0 0 1 2 10.5v-6A2.5 2.5 0 0 1 4.5 2Z"/>
  </svg>
`)
