import { createSvg } from '@/components/icons/createSvg'

export const PadlockIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="4" y="10.5" width="16" height="11" rx="2.5"/>
    <path fill="none" d="M7.5 10.5V7a4.5 4.5 0 0 1 9 0v3.5"/>
  </svg>
`)
