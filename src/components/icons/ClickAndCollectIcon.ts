import { createSvg } from './createSvg'

/** A shop front with its sign, always in the brand's green. */
export const ClickAndCollectIcon = createSvg(
  '<svg viewBox="0 0 25 26"><g stroke="#00594C" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round" fill="none">' +
    '<path d="M3.5 12.5v10.5h18v-10.5M14.5 23v-6.5h4v6.5M6.5 16.5h4.5v3.5h-4.5z"/>' +
    '<path d="M4.5 6.5h16l2.5 4.5a2.65 2.65 0 0 1-5.25 0a2.65 2.65 0 0 1-5.25 0a2.65 2.65 0 0 1-5.25 0a2.65 2.65 0 0 1-5.25 0z"/>' +
    '<path fill="#00594C" d="M9 2.5h7v2h-7z"/></g></svg>',
)
