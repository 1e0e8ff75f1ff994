import type { Site } from '../regions/sites'
import { kindOf, type KindName } from './kinds'
import { inLanguageOf } from '../core/words'

/** Rounds to a shelf price such as 0.89, 3.49 or 24.99. */
export function shopPrice(price: number) {
  const step = price < 2 ? 10 : price < 40 ? 50 : 100
  return (Math.max(1, Math.round((price * 100) / step)) * step - 1) / 100
}

/** Converts a price in pounds to the site's currency. */
export const localPrice = (pounds: number, { currency }: Site) =>
  currency === 'GBP' ? pounds : shopPrice(pounds * 1.18)

/** Larger sizes cost less per unit. */
export const priceOfSize = (price: number, times: number) =>
  times === 1 ? price : shopPrice(price * times ** 0.86)

/** Formats a number with at most one decimal. */
export function written(value: number, { language }: Site) {
  const text = `${Math.round(value * 10) / 10}`
  return language.languageCode === 'nl' ? text.replace('.', ',') : text
}

/** Formats "£1.30" or "€1.30", as the app does with its own amounts on the same screens. */
export const money = (amount: number, site: Site) => `${site.currencySymbol}${amount.toFixed(2)}`

/** Drops zero cents: "£25" and "€3", but "£3.49". */
export const roundAmount = (amount: number, site: Site) => money(amount, site).replace(/\.00$/, '')

const largeUnits = { g: 'kg', ml: 'l' }

/** Formats a size: "90 tablets", "1.5 l", "12 x 55 g". */
export function sizeText(name: KindName, size: number, site: Site) {
  const { measure, each } = kindOf(name)
  if (typeof measure === 'object')
    return `${size} ${inLanguageOf(site)(size === 1 ? measure.one : measure.many)}`
  if (each) return size === 1 ? `${each} ${measure}` : `${size} x ${each} ${measure}`
  return size < 1000 ? `${size} ${measure}` : `${written(size / 1000, site)} ${largeUnits[measure]}`
}

/** Formats a unit price: "€0.14 per tablet", "£1.30 per 100 g". */
export function unitPrice(price: number, name: KindName, size: number, site: Site) {
  const { measure, each = 1 } = kindOf(name)
  if (typeof measure === 'object')
    return `${money(price / size, site)} per ${inLanguageOf(site)(measure.one)}`
  const amount = size * each
  return amount < 1000
    ? `${money((price / amount) * 100, site)} per 100 ${measure}`
    : `${money((price / amount) * 1000, site)} per ${largeUnits[measure]}`
}
