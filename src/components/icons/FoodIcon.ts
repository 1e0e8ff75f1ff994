import { createSvg } from './createSvg'

export const FoodIcon = createSvg(
  `<svg viewBox="0 0 24 24">
    <path d="M4.95 3v5a.95 .95 0 0 1-1.9 0v-5a.95 .95 0 0 1 1.9 0ZM8.15 3v5a.95 .95 0 0 1-1.9 0v-5a.95 .95 0 0 1 1.9 0ZM11.35 3v5a.95 .95 0 0 1-1.9 0v-5a.95 .95 0 0 1 1.9 0ZM3.05 7.2h8.3v1.6a4 4 0 0 1-4 4h-.3a4 4 0 0 1-4-4ZM8.5 11v9.7a1.3 1.3 0 0 1-2.6 0v-9.7a1.3 1.3 0 0 1 2.6 0ZM20 2v12.5h-4.8a1 1 0 0 1-1-1V9.5C14.2 5 16.5 2 20 2ZM20 13v7.7a1.3 1.3 0 0 1-2.6 0v-7.7a1.3 1.3 0 0 1 2.6 0Z"/>
  </svg>`,
  { filled: true, strokeWidth: 0 },
)
