import { createSvg } from '../icons/createSvg'

/** A spanner and a screwdriver, crossed. */
export const WrenchIcon = createSvg(
  `<svg viewBox="0 0 446 439" stroke-linecap="round" stroke-linejoin="round">
    <path d="M92 62a74 74 0 0 0 98 96l176 176a29 29 0 0 0 41-41L231 117a74 74 0 0 0-96-98l42 42-11 43-43 11z"/>
    <path d="M277 147l55-55 2-33 52-43 22 22-42 52-34 2M249 227L101 375a31 31 0 0 1-44 0l-8-8a31 31 0 0 1 0-44l148-148"/>
  </svg>`,
  { strokeWidth: 18 },
)
