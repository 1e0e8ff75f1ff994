import { createSvg } from './createSvg'

export const SignOutIcon = createSvg(
  `<svg viewBox="0 0 20 21">
    <path d="M10.5 3.5h-4.6a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h4.6a1 1 0 0 1 0 2h-4.6a4 4 0 0 1-4-4v-10a4 4 0 0 1 4-4h4.6a1 1 0 0 1 0 2ZM8 9.5h10a1 1 0 0 1 0 2h-10a1 1 0 0 1 0-2ZM14.72 5.6l4.1 4.2a1 1 0 0 1-1.44 1.4l-4.1-4.2a1 1 0 0 1 1.44-1.4ZM13.28 14l4.1-4.2a1 1 0 0 1 1.44 1.4l-4.1 4.2a1 1 0 0 1-1.44-1.4Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0.2 },
)
