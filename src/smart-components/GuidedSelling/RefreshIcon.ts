/*
 * Draws two arrows chasing each other round a circle, as an icon component made from inline SVG
 * markup.
 */
import { createSvg } from '@/components/icons/createSvg'

export const RefreshIcon = createSvg(`
  <svg class="feather-refresh-cw" viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M20.2 9.4A8.6 8.6 0 0 0 5.6 6.2L2.5 9.2M3.8 14.6a8.6 8.6 0 0 0 14.6 3.2l3.1-3"/>
    <path d="M2.5 4v5.2h5.2M21.5 20v-5.2h-5.2"/>
  </svg>
`)
