import { createSvg } from './createSvg'

export const ArticleIcon = createSvg(`
  <svg viewBox="0 0 24 24">
    <path fill-rule="evenodd" d="M6.5 2H13.6a2 2 0 0 1 1.42 .59l4.4 4.4a2 2 0 0 1 .58 1.42V19.5a2.5 2.5 0 0 1-2.5 2.5h-11a2.5 2.5 0 0 1-2.5-2.5v-15a2.5 2.5 0 0 1 2.5-2.5ZM6.5 3.8a.7 .7 0 0 0-.7 .7v15a.7 .7 0 0 0 .7 .7h11a.7 .7 0 0 0 .7-.7V9.6h-4a1.8 1.8 0 0 1-1.8-1.8V3.8ZM14.2 4.4v3.4h3.4ZM8.4 12.1a.9 .9 0 0 0 0 1.8h7.2a.9 .9 0 0 0 0-1.8ZM8.4 15.7a.9 .9 0 0 0 0 1.8h4.6a.9 .9 0 0 0 0-1.8Z"/>
  </svg>
`)
