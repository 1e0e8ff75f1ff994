import { createSvg } from '@/components/icons/createSvg'
import { Colours } from '@/theme/colours'

/** Two leaves and a berry, in colours that work on light and dark backgrounds. */
export const PlantPointsIcon = createSvg(
  `<svg viewBox="0 0 28 21">
    <path fill="${Colours.EMERALD_75}" d="M13.6 20C5 20 .5 13.5 1 4.5c8 .2 13 5.5 12.6 15.5Z"/>
    <path fill="${Colours.LIGHT_GREEN}" d="M14.4 20C13 9.5 18 2 27 1c1.5 10.5-3.5 18.5-12.6 19Z"/>
    <circle fill="${Colours.EMERALD_75}" cx="13" cy="4" r="3"/>
  </svg>`,
  { width: 28, height: 20, strokeWidth: 0 },
)
