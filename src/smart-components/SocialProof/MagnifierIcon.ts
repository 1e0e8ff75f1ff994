/*
 * Builds a magnifying glass icon from a circle, a handle and a short arc inside the lens.
 */
import { createSvg } from '@/components/icons/createSvg'

export const MagnifierIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="10" cy="10" r="7"/>
    <path d="M15 15 21.5 21.5"/>
    <path d="M6.5 10A3.5 3.5 0 0 1 10 6.5"/>
  </svg>
`)
