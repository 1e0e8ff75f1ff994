/*
 * Defines the category icons as SVG text that createSvg turns into components. Most go through a
 * helper that sets a shared 112-unit view box and stroke: at size 28 a unit is a quarter, so the
 * stroke of 7 comes out 1.75 wide. The last two bypass it because they need their own geometry and
 * stroke options.
 */
import { createSvg } from '../icons/createSvg'

/** Makes an outline icon that stays legible at the size of a row's icon, whatever stroke width the caller passes. */
const outline = (shapes: string) =>
  createSvg(
    `<svg viewBox="0 0 112 112"><g stroke-width="7" stroke-linecap="round" stroke-linejoin="round">${shapes}</g></svg>`,
  )

export const BakingCategoryIcon = outline(`
  <path d="M30 58a13 13 0 0 1 2-25 24 20 0 0 1 48 0 13 13 0 0 1 2 25Z"/>
  <path d="M34 58l6 40h32l6-40M50 70l2 16M62 70l-2 16"/>
`)

export const BeautyCategoryIcon = outline(`
  <rect x="34" y="62" width="44" height="36" rx="5"/>
  <path d="M41 62V44h30v18M46 44V25l15-10a4 4 0 0 1 5 4v25"/>
`)

/**
 * The last line joins the midpoints of two opposite lid edges, 35,28 and 77,48, so it must move
 * along with the corners.
 */
export const BundleCategoryIcon = outline(`
  <path d="M14 38 56 18l42 20v38L56 96 14 76Z"/>
  <path d="M14 38l42 20 42-20M56 58v38M35 28l42 20"/>
`)

export const CleanCategoryIcon = outline(`
  <path d="M50 16c15 19 27 33 27 52a27 27 0 0 1-54 0c0-19 12-33 27-52Z"/>
  <path d="M37 70a13 13 0 0 0 13 13M86 14v20M76 24h20"/>
`)

/**
 * The line at y 58 ends just short of the slanted sides; its round caps close the gap.
 */
export const DrinksCategoryIcon = outline(`
  <path d="M28 38h56l-7 60H35ZM32 58h48M56 38l6-24h16"/>
`)

export const FaceMaskCategoryIcon = outline(`
  <path d="M24 42c0-19 15-28 32-28s32 9 32 28c0 32-15 56-32 56S24 74 24 42Z"/>
  <path d="M37 48c3-5 10-5 13 0M62 48c3-5 10-5 13 0M46 76c6 5 14 5 20 0"/>
`)

export const FoodCategoryIcon = outline(`
  <path d="M56 38c-9-9-36-8-36 19 0 22 16 41 27 41 4 0 6-2 9-2s5 2 9 2c11 0 27-19 27-41 0-27-27-28-36-19Z"/>
  <path d="M56 38c0-11 4-19 14-24"/>
`)

export const FreeFromCategoryIcon = outline(`
  <path d="M56 98V44M56 44c-12 0-19-7-19-19 12 0 19 7 19 19ZM56 44c12 0 19-7 19-19-12 0-19 7-19 19Z"/>
  <path d="M56 72c-12 0-19-7-19-19 12 0 19 7 19 19ZM56 72c12 0 19-7 19-19-12 0-19 7-19 19ZM14 98 98 14"/>
`)

export const HouseholdCategoryIcon = outline(`
  <path d="M14 54 56 16l42 38M26 44v52h60V44M46 96V68h20v28"/>
`)

export const SnackingCategoryIcon = outline(`
  <path d="M54 14a42 42 0 1 0 44 44 15 15 0 0 1-17-14 15 15 0 0 1-15-15 15 15 0 0 1-12-15Z"/>
  <path stroke-width="10" d="M40 46h.1M58 60h.1M38 72h.1M62 82h.1"/>
`)

export const SportsNutritionCategoryIcon = outline(`
  <path d="M40 56h32M12 46v20M100 46v20"/>
  <rect x="25" y="32" width="15" height="48" rx="4"/>
  <rect x="72" y="32" width="15" height="48" rx="4"/>
`)

/**
 * The corner radius is half the height, which makes the ends fully round. The rotation applies to
 * the rectangle alone, so the dividing line is already written as a diagonal.
 */
export const VitaminsCategoryIcon = outline(`
  <rect x="12" y="37" width="88" height="38" rx="19" transform="rotate(-45 56 56)"/>
  <path d="M43 43 69 69"/>
`)

export const WeightManagementCategoryIcon = outline(`
  <rect x="14" y="14" width="84" height="84" rx="16"/>
  <path d="M32 50a25 25 0 0 1 48 0ZM56 50l8-13"/>
`)

/** This icon has no view box: it is drawn in page units, at the size of a row's icon. */
export const BlackFridayCategoryIcon = createSvg(
  `<svg stroke-linecap="round" stroke-linejoin="round">
    <path d="M3 5a2 2 0 0 1 2-2h8.2a3 3 0 0 1 2.1 .9l8.8 8.8a2.4 2.4 0 0 1 0 3.4l-8 8a2.4 2.4 0 0 1-3.4 0l-8.8-8.8a3 3 0 0 1-.9-2.1Z"/>
    <path d="M7.6 7.6h.01M11.6 16.8l5.2-3.6M12.4 12.6h.01M16 17.4h.01"/>
  </svg>`,
  { strokeWidth: 1.5 },
)

/**
 * A filled shape without a stroke, so its two outlines must stay closed.
 */
export const ChristmasCategoryIcon = createSvg(
  `<svg viewBox="0 0 46.54 55.64">
    <path d="M23.27 0 35.4 15.2H30.6L41 28.4H35.3L46.54 44.2H0L11.24 28.4H5.54L15.94 15.2H11.14ZM19.2 46.8h8.14v8.84H19.2Z"/>
  </svg>`,
  { strokeWidth: 0, filled: true },
)
