import { translateTemplate } from '@/regional/translation'

/** A card's hint, and which of how many it is. */
export const placeInList = (hint: string | undefined, place: number, count: number): string =>
  translateTemplate`${hint}, which is ${place} of ${count} items in list.`
