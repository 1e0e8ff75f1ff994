/*
 * Turns SVG markup into the icon components that the scanner screen uses. Each keeps its own view
 * box.
 */
import { createSvg } from '@/components/icons/createSvg'

/**
 * The even-odd rule makes the outer circle a hole in the camera's body and fills the inner circle
 * again, which leaves a ring.
 */
export const CameraIcon = createSvg(`
  <svg viewBox="0 0 25 20">
    <path fill-rule="evenodd" d="M8.2 1.3A2 2 0 0 1 10 .2h5a2 2 0 0 1 1.8 1.1l.9 1.9H22a2.6 2.6 0 0 1 2.6 2.6v11.4a2.6 2.6 0 0 1-2.6 2.6H3A2.6 2.6 0 0 1 .4 17.2V5.8A2.6 2.6 0 0 1 3 3.2h4.3ZM12.5 5.7a5.4 5.4 0 1 0 0 10.8 5.4 5.4 0 0 0 0-10.8Zm0 2.2a3.2 3.2 0 1 1 0 6.4 3.2 3.2 0 0 1 0-6.4Z"/>
  </svg>
`)

export const FlashOnIcon = createSvg(`
  <svg viewBox="0 0 17 28" stroke-linejoin="round">
    <path d="M10.5 1 1.5 15.5h6L5.5 27l10-15.5h-6.5Z"/>
  </svg>
`)

/**
 * The slash sets its own stroke width, so the width given to the icon doesn't thin it.
 */
export const FlashOffIcon = createSvg(`
  <svg viewBox="0 0 50 50" stroke-linejoin="round" stroke-linecap="round">
    <path d="M28 4 21.3 14.8 31.6 25.1 37.5 19.5H27.5Z M17.4 21 12.5 28.5h9.5L19 46l9-13.4Z"/>
    <path stroke-width="3" d="M7 7 43 43"/>
  </svg>
`)

export const ScannerInfoIcon = createSvg(`
  <svg viewBox="0 0 22 23">
    <path fill="#ffffff" fill-rule="evenodd" d="M11 .5a11 11 0 1 0 0 22 11 11 0 0 0 0-22Zm0 2a9 9 0 1 1 0 18 9 9 0 0 1 0-18ZM9.9 5.9h2.2v2.2H9.9ZM9.9 9.9h2.2v7.2H9.9Z"/>
  </svg>
`)
