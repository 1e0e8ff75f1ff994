/*
 * Turns inline SVG markup into an icon component, whose colour and size come from its user.
 */
import { createSvg } from '../icons/createSvg'

export const CrashReportingPermissionsIcon = createSvg(`
  <svg viewBox="0 0 24 24" stroke-linecap="round" stroke-linejoin="round">
    <path d="M5 12.55a11 11 0 0114.08 0M1.42 9a16 16 0 0121.16 0M8.53 16.11a6 6 0 016.95 0M12 20h.01"/>
  </svg>
`)
