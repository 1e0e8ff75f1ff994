/*
 * Draws one filled, irregular round shape that works as a button's background.
 */
import { createSvg } from '../icons/createSvg'

export const BlobIcon = createSvg(`
  <svg viewBox="0 0 147 143">
    <path d="M73 3C97 0 122 9 135 31c13 21 11 47 2 68-10 23-30 39-56 41-27 2-52-7-67-29C0 91-1 64 9 42 21 18 46 6 73 3z"/>
  </svg>
`)
