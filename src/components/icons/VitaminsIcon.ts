import { createSvg } from './createSvg'

export const VitaminsIcon = createSvg(
  `<svg viewBox="0 0 22 22">
    <path transform="rotate(-45 11 11)" d="M.2 11a4.6 4.6 0 0 1 4.6-4.6h5.1a.5 .5 0 0 1 .5 .5v8.2a.5 .5 0 0 1-.5 .5h-5.1a4.6 4.6 0 0 1-4.6-4.6ZM11.6 6.9a.5 .5 0 0 1 .5-.5h5.1a4.6 4.6 0 0 1 4.6 4.6a4.6 4.6 0 0 1-4.6 4.6h-5.1a.5 .5 0 0 1-.5-.5ZM14.3 8.35a.75 .75 0 0 0 0 1.5h3.1a.75 .75 0 0 0 0-1.5h-3.1Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
