import { money } from '../assortment/prices'
import type { Site } from '../sites'

/** "£25", "€3", but "£3.49" */
export const roundAmount = (amount: number, site: Site) => money(amount, site).replace(/\.00$/, '')
