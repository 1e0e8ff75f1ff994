import { createSvg } from './createSvg'

export const QuestionMarkIcon = createSvg(`
  <svg viewBox="2 3 19 18" stroke-linecap="round" stroke-linejoin="round">
    <path d="M7.3 8.7a4.2 4.2 0 1 1 6.5 3.5c-1.5 1-2.3 1.8-2.3 3.3M11.5 19.5h.01"/>
  </svg>
`)
