import { createSvg } from './createSvg'

export const AlertSuccessIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M21.8 10A10 10 0 1 1 17 3.34"/>
    <path d="M22 4 12 14.01l-3-3"/>
  </svg>
`)
