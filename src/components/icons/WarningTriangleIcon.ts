import { createSvg } from './createSvg'

export const WarningTriangleIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M10.09 4.51a2.2 2.2 0 0 1 3.82 0l7.59 13.19a2.2 2.2 0 0 1-1.91 3.3h-15.18a2.2 2.2 0 0 1-1.91-3.3Z"/>
    <path d="M12 9v4.5M12 17h.01"/>
  </svg>
`)
