import { createSvg } from '../icons/createSvg'

/** A delivery van in full, always in the brand's green. */
export const HomeDeliveryIcon = createSvg(
  '<svg viewBox="0 0 33 24"><g fill="#00594C" stroke="#00594C" stroke-width="0.8" stroke-linejoin="round">' +
    '<path fill-rule="evenodd" d="M2.5 2.5h17a1.5 1.5 0 0 1 1.5 1.5v2.5h5a2 2 0 0 1 1.7 .9l3.5 5.2a2 2 0 0 1 .3 1.1v4.3a1.5 1.5 0 0 1-1.5 1.5h-1.1a4 4 0 0 0-7.8 0h-7.2a4 4 0 0 0-7.8 0h-2.6a1.5 1.5 0 0 1-1.5-1.5v-14a1.5 1.5 0 0 1 1.5-1.5zM23 8.5v4.5h6.2l-3-4.5z"/>' +
    '<path fill-rule="evenodd" d="M9 17.5a2.8 2.8 0 1 1 0 5.6a2.8 2.8 0 0 1 0-5.6zM9 19.3a1 1 0 1 0 0 2a1 1 0 0 0 0-2zM25 17.5a2.8 2.8 0 1 1 0 5.6a2.8 2.8 0 0 1 0-5.6zM25 19.3a1 1 0 1 0 0 2a1 1 0 0 0 0-2z"/></g></svg>',
)
