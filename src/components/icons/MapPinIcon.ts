import { createSvg } from './createSvg'

export const MapPinIcon = createSvg(
  `<svg viewBox="0 0 18 21">
    <path d="M17.3 8.9c0 4.7-4 8.6-6.4 10.9a2.7 2.7 0 0 1-3.8 0C4.7 17.5.7 13.6.7 8.9a8.3 8.3 0 0 1 16.6 0ZM6 8.9a3 3 0 0 0 6 0a3 3 0 0 0-6 0Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0.1 },
)
