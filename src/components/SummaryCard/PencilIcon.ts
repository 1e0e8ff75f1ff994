import { createSvg } from '../icons/createSvg'

export const PencilIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linejoin="round">
    <path d="M3 21l1.2-5L16.6 3.6a2.1 2.1 0 0 1 3 0l.8.8a2.1 2.1 0 0 1 0 3L8 19.8z"/>
  </svg>`,
)
