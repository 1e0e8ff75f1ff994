import { createSvg } from '../icons/createSvg'

export const ShareArrowIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M8 9H6a2 2 0 0 0-2 2v8.500a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V11a2 2 0 0 0-2-2h-2"/>
    <path d="M12 15V2.500M8 6l4-3.500L16 6"/>
  </svg>
`)
