import { createSvg } from './createSvg'

export const PinterestIcon = createSvg(
  '<svg viewBox="0 0 24 24"><path fill-rule="evenodd" stroke="none" d="M12 2a10 10 0 1 0 0 20a10 10 0 0 0 0-20z' +
    'M9 18.2l1.5-11.2h3a3.7 3.7 0 0 1 0 7.4h-2l-.5 3.8zM12.2 9l-.45 3.4h1.5a1.7 1.7 0 0 0 0-3.4z"/></svg>',
)
