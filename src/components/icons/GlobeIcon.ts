import { createSvg } from './createSvg'

export const GlobeIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="12" cy="12" r="10"/>
    <path d="M2 12h20"/>
    <path d="M12 2c5.3 5.5 5.3 14.5 0 20-5.3-5.5-5.3-14.5 0-20Z"/>
  </svg>`,
  { strokeWidth: 2 },
)
