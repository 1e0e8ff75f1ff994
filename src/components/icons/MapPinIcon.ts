import { createSvg } from './createSvg'

export const MapPinIcon = createSvg('<svg viewBox="0 0 18 21"><path d="M3.6 4.2h10.8v12.6h-10.8z"/></svg>', {
  filled: true,
  strokeWidth: 0.1,
})
