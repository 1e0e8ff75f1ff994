import { createSvg } from './createSvg'

export const SmartphoneIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="5.5" y="2" width="13" height="20" rx="3"/>
    <path d="M11 18h2"/>
  </svg>`,
  { strokeWidth: 2 },
)
