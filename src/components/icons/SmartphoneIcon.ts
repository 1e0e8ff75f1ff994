import { createSvg } from './createSvg'

export const SmartphoneIcon = createSvg(
  '<svg viewBox="0 0 24 24"><path d="M4.8 4.8h14.4v14.4h-14.4z"/></svg>',
  { strokeWidth: 2 },
)
