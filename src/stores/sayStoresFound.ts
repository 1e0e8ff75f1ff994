import { say } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'

/** Tells screen readers what a search has found, as the stores appear away from what has the focus. */
export const sayStoresFound = (count: number): void =>
  say(count === 1 ? translateTemplate`${count} store found` : translateTemplate`${count} stores found`)
