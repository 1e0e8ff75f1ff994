import { createSvg } from './createSvg'

export const VitaminsIcon = createSvg(
  '<svg viewBox="0 0 22 22"><path d="M4.4 4.4h13.2v13.2h-13.2z"/></svg>',
  { filled: true, strokeWidth: 0 },
)
