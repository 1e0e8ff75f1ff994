import { createSvg } from './createSvg'

export const NutsIcon = createSvg(
  `<svg viewBox="0 0 24 24">
    <path d="M11.06 4.46l1-2.8a1 1 0 0 1 1.88 .68l-1 2.8a1 1 0 0 1-1.88-.68ZM3.2 10.4C3.2 6.2 6.9 3.8 12 3.8s8.8 2.4 8.8 6.6a1 1 0 0 1-1 1H4.2a1 1 0 0 1-1-1ZM5.5 12.8h13a.5.5 0 0 1 .5.5c0 4.7-2.7 7.3-5.4 8.5l-1 .9a.9.9 0 0 1-1.2 0l-1-.9C7.7 20.6 5 18 5 13.3a.5.5 0 0 1 .5-.5Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
