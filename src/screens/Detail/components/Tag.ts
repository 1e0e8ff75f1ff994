import { createSvg } from '@/components/icons/createSvg'

/** A price tag: this variant is on offer. */
export const Tag = createSvg(`
  <svg viewBox="0 0 16 16">
    <path fill="#F7403A" d="M8.6 1H14a1 1 0 0 1 1 1v5.4a1 1 0 0 1-.3.7l-6.6 6.6a1 1 0 0 1-1.4 0L1.3 9.3a1 1 0 0 1 0-1.4l6.6-6.6a1 1 0 0 1 .7-.3Z"/>
    <circle fill="#ffffff" cx="11.7" cy="4.3" r="1.3"/>
  </svg>
`)
