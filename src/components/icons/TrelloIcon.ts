import { createSvg } from './createSvg'

export const TrelloIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="3" y="3" width="18" height="18" rx="3"/>
    <path d="M8.5 8v8M15.5 8v4"/>
  </svg>`,
  { strokeWidth: 2 },
)
