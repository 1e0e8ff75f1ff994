import { createSvg } from '@/components/icons/createSvg'

/**
 * A speech bubble with lines of text. The icon of the same name in components/icons differs, and cannot be scaled up.
 */
export const SpeechBubbleIcon = createSvg(`
  <svg viewBox="0 0 46 46" stroke-linecap="round" stroke-linejoin="round">
    <path d="M15 12.5h16a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3H20.5l-5.5 5v-5a3 3 0 0 1-3-3v-11a3 3 0 0 1 3-3Z"/>
    <path d="M17.5 17.5h11M17.5 21h11M17.5 24.5h6"/>
  </svg>
`)
