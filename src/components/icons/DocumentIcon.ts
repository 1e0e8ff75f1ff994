import { createSvg } from './createSvg'

export const DocumentIcon = createSvg(
  `<svg viewBox="0 0 20 21">
    <path d="M3 3.6a2.6 2.6 0 0 1 2.6-2.6h4.5a.5 .5 0 0 1 .5 .5v4.7a1.2 1.2 0 0 0 1.2 1.2h4.7a.5 .5 0 0 1 .5 .5v9.5a2.6 2.6 0 0 1-2.6 2.6h-8.8a2.6 2.6 0 0 1-2.6-2.6ZM12.2 1.87a.4 .4 0 0 1 .68-.29l3.54 3.54a.4 .4 0 0 1-.29 .68h-3.13a.8 .8 0 0 1-.8-.8ZM6.8 10.85a.85 .85 0 0 0 0 1.7h6.4a.85 .85 0 0 0 0-1.7h-6.4ZM6.8 14.65a.85 .85 0 0 0 0 1.7h4a.85 .85 0 0 0 0-1.7h-4Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0.1 },
)
