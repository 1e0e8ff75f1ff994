import { createSvg } from './createSvg'

export const LinkIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path transform="rotate(-45 12 12)" d="M9.5 7.5H5.5a4.5 4.5 0 0 0 0 9h4M14.5 7.5h4a4.5 4.5 0 0 1 0 9h-4M8 12h8"/>
  </svg>`,
  { strokeWidth: 2 },
)
