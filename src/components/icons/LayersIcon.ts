import { createSvg } from './createSvg'

export const LayersIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M12 2.5 2.5 7.5l9.5 5 9.5-5Z"/>
    <path d="M2.5 12l9.5 5 9.5-5M2.5 16.5l9.5 5 9.5-5"/>
  </svg>`,
  { strokeWidth: 2 },
)
