/*
 * Draws four corner brackets around four upright bars, as closed outlines in a box 22 wide and 20
 * high.
 */
import { createSvg } from '../icons/createSvg'

export const BarcodeScannerIcon = createSvg(`
  <svg viewBox="0 0 22 20">
    <path d="M0 1.5A1.5 1.5 0 0 1 1.5 0H5v2H2v3H0ZM17 0h3.5A1.5 1.5 0 0 1 22 1.5V5h-2V2h-3ZM0 15h2v3h3v2H1.5A1.5 1.5 0 0 1 0 18.5ZM20 15h2v3.5a1.5 1.5 0 0 1-1.5 1.5H17v-2h3Z"/>
    <path d="M4.5 5h2v10h-2ZM8.5 5h1.2v10H8.5ZM11.6 5h2.4v10h-2.4ZM16 5h1.5v10H16Z"/>
  </svg>
`)
