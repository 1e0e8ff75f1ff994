/*
 * Builds an icon component from inline SVG markup with two paths, the second a smaller closed
 * shape that overlaps the lower right of the first.
 */
import { createSvg } from '@/components/icons/createSvg'

export const FavouritesEmptyIcon = createSvg(`
  <svg viewBox="0 0 48 42" stroke-linecap="round" stroke-linejoin="round">
    <path d="M27 33.2c-2.3 1.9-4.7 3.6-7 5.3C12.7 33.1 2 24.3 2 13.9A10.4 10.4 0 0 1 12.4 3.5c3.2 0 5.9 1.5 7.6 4.1 1.7-2.6 4.4-4.1 7.6-4.1A10.4 10.4 0 0 1 38 13.500"/>
    <path d="M36 36.500c-4.200-3.100-10-7.700-10-13.200a5.400 5.400 0 0 1 5.400-5.400c1.900 0 3.600.9 4.600 2.500 1-1.600 2.700-2.500 4.600-2.500a5.400 5.400 0 0 1 5.400 5.400c0 5.500-5.800 10.100-10 13.200Z"/>
  </svg>
`)
