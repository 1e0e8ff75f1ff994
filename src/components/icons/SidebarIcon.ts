import { createSvg } from './createSvg'

export const SidebarIcon = createSvg(
  `<svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <rect x="3" y="3" width="18" height="18" rx="3"/>
    <path d="M9 3v18"/>
  </svg>`,
  { strokeWidth: 2 },
)
