import { translateTemplate } from '@/regional/translation'

/** Adds a card's position in its list to its accessibility hint. */
export const placeInList = (hint: string | undefined, place: number, count: number): string =>
  hint
    ? translateTemplate`${hint}, which is ${place} of ${count} items in list.`
    : translateTemplate`Number ${place} of ${count} in the list.`
