import { createSvg } from './createSvg'

export const ExternalLinkIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M11 5.5H6.5a3 3 0 0 0-3 3v9a3 3 0 0 0 3 3h9a3 3 0 0 0 3-3V13"/>
    <path d="M15 3h6v6M21 3 11 13"/>
  </svg>`,
  { strokeWidth: 2 },
)
