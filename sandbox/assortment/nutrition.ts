/*
 * Derives nutrition facts from an article's name, kind and category, with no data stored per
 * article. A counted supplement with a dose in its name gets that single fact; anything else is
 * looked up by category, and an article without a match gets an empty list. Both results have the
 * same shape, so callers need not tell them apart.
 */
import type { Site } from '../regions/sites'
import type { Article } from './articles'
import { kindOf } from './kinds'
import { written } from './prices'
import { pathOf } from './range'
import { inLanguageOf, type Words } from '../core/words'

/** Fat, carbohydrate, protein and fibre per 100 g or ml. The innermost category with an entry applies. */
const contents: Record<string, [fat: number, carbohydrate: number, protein: number, fibre: number]> = {
  'protein-powders': [6, 8, 76, 1],
  'vegan-protein': [7, 6, 74, 5],
  'protein-bars': [14, 33, 36, 8],
  'meal-shakes': [11, 42, 33, 9],
  drinks: [0.1, 4.2, 0.2, 0],
  'plant-milk': [1.9, 5.1, 0.9, 0.8],
  'coffee-cocoa': [12, 38, 17, 22],
  'granola-muesli': [16, 57, 11, 9],
  porridge: [7, 60, 12, 10],
  'nuts-seeds': [50, 13, 21, 10],
  'dried-fruit': [0.8, 65, 2.8, 7],
  'snack-bars': [18, 48, 11, 8],
  chocolate: [41, 38, 8, 10],
  honey: [0, 81, 0.4, 0],
  'nut-butter': [47, 14, 23, 8],
  oils: [92, 0, 0, 0],
  superfoods: [9, 32, 24, 21],
  'pasta-grains': [3, 62, 15, 7],
  'bread-biscuits': [14, 61, 6, 5],
  'plant-based-meals': [4.5, 11, 5, 4],
  'vegan-sweets': [8, 66, 7, 4],
  'baby-food': [0.4, 12, 1.2, 1.9],
}

const names = {
  energy: ['Energy', 'Energie'],
  fat: ['Fat', 'Vetten'],
  saturates: ['of which saturates', 'waarvan verzadigd'],
  carbohydrate: ['Carbohydrate', 'Koolhydraten'],
  sugars: ['of which sugars', 'waarvan suikers'],
  fibre: ['Fibre', 'Vezels'],
  protein: ['Protein', 'Eiwitten'],
  salt: ['Salt', 'Zout'],
} satisfies Record<string, Words>

/**
 * Matches only at the end of a name and after a space: "Magnesium 400 mg" gives "400 mg", while a
 * size in plain grams gives nothing.
 */
const strength = / ([\d.,]+ (?:mg|µg))$/

/** Returns the dose per tablet where the name states one, and a nutrition table for food and drink. */
export function nutritionOf({ name, kind, substance, trail }: Article, site: Site) {
  const say = inLanguageOf(site)
  const { measure, use } = kindOf(kind)
  const group = (amount: Words, facts: [string, string][]) => [
    { amount: say(amount), facts: facts.map(([fact, value], i) => ({ name: fact, position: i + 1, value })) },
  ]
  // Tests the English name whatever the site's language. Without a match, the empty array leaves
  // `dose` undefined.
  const [, dose] = strength.exec(name[0]) ?? []
  if (use === 'supplement' && typeof measure === 'object' && dose) {
    const active = say(substance.name)
    return group(
      [`Per ${measure.one[0]}`, `Per ${measure.one[1]}`],
      [[active.charAt(0).toUpperCase() + active.slice(1), dose]],
    )
  }
  // Searches from the end of the path, so a subcategory wins over its parent.
  const slug = pathOf(trail)
    .split('/')
    .findLast((part) => part in contents)
  const content = slug && contents[slug]
  if (!content) return []
  const [fat, carbohydrate, protein, fibre] = content
  // Chocolate gives 9 × 41 + 4 × (38 + 8) + 2 × 10 = 573 kcal, shown as 2397 kJ. Saturates, sugars
  // and salt below are fixed shares of fat, carbohydrate and protein.
  const calories = 9 * fat + 4 * (carbohydrate + protein) + 2 * fibre
  const grams = (value: number) => `${written(value, site)} g`
  const unit = measure === 'ml' ? 'ml' : 'g'
  return group(
    [`Per 100 ${unit}`, `Per 100 ${unit}`],
    [
      [say(names.energy), `${Math.round(calories * 4.184)} kJ / ${Math.round(calories)} kcal`],
      [say(names.fat), grams(fat)],
      [say(names.saturates), grams(fat * 0.18)],
      [say(names.carbohydrate), grams(carbohydrate)],
      [say(names.sugars), grams(carbohydrate * 0.4)],
      [say(names.fibre), grams(fibre)],
      [say(names.protein), grams(protein)],
      [say(names.salt), grams(protein * 0.01)],
    ],
  )
}
