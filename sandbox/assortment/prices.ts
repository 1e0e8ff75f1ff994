import type { Site } from '../sites'
import { kindOf, type KindName } from './kinds'
import { inLanguageOf } from './words'

/** Like 0.89, 3.49 or 24.99. */
export function shopPrice(price: number) {
  const step = price < 2 ? 10 : price < 40 ? 50 : 100
  return (Math.max(1, Math.round((price * 100) / step)) * step - 1) / 100
}

/** In the site's currency, from the price in pounds. */
export const localPrice = (pounds: number, { currency }: Site) =>
  currency === 'GBP' ? pounds : shopPrice(pounds * 1.18)

/** More is cheaper. */
export const priceOfSize = (price: number, times: number) =>
  times === 1 ? price : shopPrice(price * times ** 0.86)

const withComma = (text: string, { language }: Site) =>
  language.languageCode === 'nl' ? text.replace('.', ',') : text

/** With one decimal at most. */
export const written = (value: number, site: Site) => withComma(`${Math.round(value * 10) / 10}`, site)

/** "£1.30", "€ 1,30", which stays on one line */
export const money = (amount: number, site: Site) =>
  `${site.currencySymbol}${site.language.languageCode === 'nl' ? '\u00a0' : ''}${withComma(amount.toFixed(2), site)}`

const largeUnits = { g: 'kg', ml: 'l' }

/** "90 tablets", "1.5 l", "12 x 55 g" */
export function sizeText(name: KindName, size: number, site: Site) {
  const { measure, each } = kindOf(name)
  if (typeof measure === 'object')
    return `${size} ${inLanguageOf(site)(size === 1 ? measure.one : measure.many)}`
  if (each) return size === 1 ? `${each} ${measure}` : `${size} x ${each} ${measure}`
  return size < 1000 ? `${size} ${measure}` : `${written(size / 1000, site)} ${largeUnits[measure]}`
}

/** "€ 0,14 per tablet", "£1.30 per 100 g" */
export function unitPrice(price: number, name: KindName, size: number, site: Site) {
  const { measure, each = 1 } = kindOf(name)
  if (typeof measure === 'object')
    return `${money(price / size, site)} per ${inLanguageOf(site)(measure.one)}`
  const amount = size * each
  return amount < 1000
    ? `${money((price / amount) * 100, site)} per 100 ${measure}`
    : `${money((price / amount) * 1000, site)} per ${largeUnits[measure]}`
}
