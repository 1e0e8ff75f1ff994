/*
 * Picks the drawing for a question category. The drawings become components once, when the module
 * loads, and a map ties them to the content service's names, so that rendering a category takes
 * just a lookup. A name that is null, missing or unknown falls back to the question mark.
 */
import { createSvg } from '@/components/icons/createSvg'

/** The content service's names for the question categories. */
export const CMSFAQCategoryItemValue = {
  REWARDS_CARD: 'rewards-card',
  PROMOTIONS_INFORMATION: 'promotions-information',
  MANAGE_ACCOUNT: 'manage-account',
  STORE_INFO: 'store-info',
  DELIVERY_METHODS: 'delivery-methods',
  ORDER_ISSUES: 'order-issues',
  PLACE_AN_ORDER: 'place-an-order',
  REFUND_AND_RETURNS: 'refunds-and-returns',
  SUBSCRIBE_AND_SAVE: 'subscribe-and-save',
  PROMOTIONS: 'promotions',
  OTHER: 'other',
} as const

/**
 * The outline leaves gaps for the wheels. The left wheel reaches from 12.5 - 4.8 = 7.7 to 17.3,
 * and the line stops at 7.5 and starts again at 17.5. Whoever moves a wheel has to move its gap.
 */
const VanIcon = createSvg(`
  <svg viewBox="0 0 46 43" stroke-linecap="round" stroke-linejoin="round">
    <path d="M7.5 33H5a3 3 0 0 1-3-3V10a3 3 0 0 1 3-3h21a3 3 0 0 1 3 3v23H17.5M29 14h6.5a3 3 0 0 1 2.6 1.5l5.3 8.5a4 4 0 0 1 .6 2.1V30a3 3 0 0 1-2.5 3M29 33h1M36 19v6h7.5"/>
    <circle cx="12.5" cy="34" r="4.8"/>
    <circle cx="35.5" cy="34" r="4.8"/>
  </svg>
`)

/**
 * The slanted line and the two lower circles form a percent sign. The two upper circles end at 5 +
 * 3 = 8, just where the purse's band begins.
 */
const PurseIcon = createSvg(`
  <svg viewBox="0 0 50 42" stroke-linecap="round" stroke-linejoin="round">
    <path d="M13 13C6.5 17 3 23 3 29c0 8 6 11 22 11s22-3 22-11c0-6-3.5-12-10-16M13.5 8h23a2.5 2.5 0 0 1 0 5h-23a2.5 2.5 0 0 1 0-5ZM30 20.5l-10 13"/>
    <circle cx="22" cy="5" r="3"/>
    <circle cx="28" cy="5" r="3"/>
    <circle cx="19.5" cy="22.5" r="2.5"/>
    <circle cx="30.5" cy="31.5" r="2.5"/>
  </svg>
`)

/**
 * Also the fallback for categories without an entry in the map. The path's last stroke is only 0.2
 * long: its round cap makes it the dot of the question mark, so it would vanish with a flat one.
 */
const QuestionIcon = createSvg(`
  <svg viewBox="0 0 46 46" stroke-linecap="round" stroke-linejoin="round">
    <path d="M9 4h28a6 6 0 0 1 6 6v18a6 6 0 0 1-6 6H22l-11 9v-9H9a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6ZM18 14.5a5 5 0 1 1 7.5 4.3c-1.8 1-2.5 1.9-2.5 3.7M23 27.5v.2"/>
  </svg>
`)

// This icon has a larger view box, so that its stroke looks as thick as the others'.
const PersonIcon = createSvg(
  `
  <svg viewBox="0 0 194.32 172.63" stroke-linecap="round" stroke-linejoin="round">
    <g transform="scale(1.8)">
      <circle cx="42" cy="26" r="19"/>
      <path d="M52 91H11a5 5 0 0 1-5-5c0-17 15-30 36-30 5 0 9 .6 13 2M98 71h4M58 71h4M80 53v-4M80 93v-4M92.7 58.3l2.8-2.8M64.5 86.5l2.8-2.8M92.7 83.7l2.8 2.8M64.5 55.5l2.8 2.8"/>
      <circle cx="80" cy="71" r="17.5"/>
      <circle cx="80" cy="71" r="6"/>
    </g>
  </svg>
`,
  { strokeWidth: 5 },
)

/**
 * The base line starts at 15.5, the right edge of the wheel: 11 + 4.5. The arrow inside the box
 * points up.
 */
const TrolleyIcon = createSvg(`
  <svg viewBox="0 0 49 45" stroke-linecap="round" stroke-linejoin="round">
    <path d="M3 3h4a4 4 0 0 1 4 4v26M15.5 38H46M18 8h24a2 2 0 0 1 2 2v20a2 2 0 0 1-2 2H18a2 2 0 0 1-2-2V10a2 2 0 0 1 2-2ZM30 26.5v-13M24.5 18.5l5.5-5.5 5.5 5.5"/>
    <circle cx="11" cy="38" r="4.5"/>
  </svg>
`)

/**
 * The first part of the path is the handset, and the two arcs at its end are the waves beside it.
 */
const HandsetIcon = createSvg(`
  <svg viewBox="0 0 42 43" stroke-linecap="round" stroke-linejoin="round">
    <path d="M7 7h5.6a3.5 3.5 0 0 1 3.3 2.3l2 5.7a3.5 3.5 0 0 1-.9 3.7L14.5 21a24 24 0 0 0 7.5 7.5l2.4-2.4a3.5 3.5 0 0 1 3.7-.9l5.6 2a3.5 3.5 0 0 1 2.3 3.3V36a4.5 4.5 0 0 1-4.5 4.5C15 40.5 2.5 28 2.5 11.5A4.5 4.5 0 0 1 7 7ZM24 10a9.5 9.5 0 0 1 8.5 8.5M25 2.5A17 17 0 0 1 39.5 17.5"/>
  </svg>
`)

/**
 * The arc at the end of the path is the sound in front of the horn.
 */
const MegaphoneIcon = createSvg(`
  <svg viewBox="0 0 46 44" stroke-linecap="round" stroke-linejoin="round">
    <path d="M14 15H7a4 4 0 0 0-4 4v4a4 4 0 0 0 4 4h7l20 9V6ZM14 15v12M10 27l3 12h7l-3-10.5M39.5 15.5a8.5 8.5 0 0 1 0 11"/>
  </svg>
`)

/**
 * The arrow on the box bends back to the left, as a sign for a return.
 */
const ReturnedBoxIcon = createSvg(`
  <svg viewBox="0 0 46 46" stroke-linecap="round" stroke-linejoin="round">
    <path d="M4 14l4.5-9a2 2 0 0 1 1.8-1h25.4a2 2 0 0 1 1.8 1l4.5 9v25a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3ZM4 14h38M23 4v10M18.5 20l-5 5 5 5M13.5 25h13.5a5.5 5.5 0 0 1 0 11h-6"/>
  </svg>
`)

// This icon has a larger view box too.
const ShopFrontIcon = createSvg(`
  <svg viewBox="0 0 68.1 67.1" stroke-linecap="round" stroke-linejoin="round">
    <g transform="scale(1.45)">
      <path d="M2 14 6 4h35l4 10a5.4 5.4 0 0 1-10.75 0 5.4 5.4 0 0 1-10.75 0 5.4 5.4 0 0 1-10.75 0A5.4 5.4 0 0 1 2 14ZM2 14h43M6 20v22h35V20M27 42V27h8v15M12 27h9v8h-9Z"/>
    </g>
  </svg>
`)

/**
 * The names for the rewards card, the promotions information and other are not picked here, as
 * they have no drawing of their own.
 */
const { DELIVERY_METHODS, SUBSCRIBE_AND_SAVE, MANAGE_ACCOUNT, ORDER_ISSUES } = CMSFAQCategoryItemValue
const { PLACE_AN_ORDER, PROMOTIONS, REFUND_AND_RETURNS, STORE_INFO } = CMSFAQCategoryItemValue

/**
 * The keys are typed as plain strings, so that any value from the service can be looked up without
 * a cast: 'delivery-methods' finds the van, and 'other' finds nothing. A new drawing takes effect
 * only with an entry here.
 */
const icons = new Map<string, typeof QuestionIcon>([
  [DELIVERY_METHODS, VanIcon],
  [SUBSCRIBE_AND_SAVE, PurseIcon],
  [MANAGE_ACCOUNT, PersonIcon],
  [ORDER_ISSUES, TrolleyIcon],
  [PLACE_AN_ORDER, HandsetIcon],
  [PROMOTIONS, MegaphoneIcon],
  [REFUND_AND_RETURNS, ReturnedBoxIcon],
  [STORE_INFO, ShopFrontIcon],
])

/** Categories without their own icon get a question mark. */
export const getCategoryIcon = (value: string | null | undefined) => icons.get(value ?? '') ?? QuestionIcon
