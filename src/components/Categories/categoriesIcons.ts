/*
 * Maps the icon keys of categories to drawings and decides whether a category gets an icon at all.
 * The list of names yields a type, and the table is typed by it, so a new name without a drawing
 * does not compile. The lookup function checks the category's kind first and only then its key.
 */
import type { ComponentType } from 'react'
import type { IconProps } from '../icons/createSvg'
import { GiftIcon } from '../icons/GiftIcon'
import { RewardsOffersIcon } from '../icons/RewardsOffersIcon'
import * as drawings from './categoryDrawings'

/** The content service's names for category icons. */
export const CategoriesIcons = {
  baking: 'baking',
  beauty: 'beauty',
  blackFriday: 'black-friday',
  bundle: 'bundle',
  christmas: 'christmas',
  clean: 'clean',
  drinks: 'drinks',
  faceMask: 'face-mask',
  food: 'food',
  freeFrom: 'free-from',
  gift: 'gift',
  household: 'household',
  offers: 'offers',
  snacking: 'snacking',
  sportsNutrition: 'sports-nutrition',
  vitamins: 'vitamins',
  vegan: 'vegan',
  weightManagement: 'weight-management',
} as const
/**
 * The union of the values, such as 'face-mask', not of the property names.
 */
export type CategoriesIcons = (typeof CategoriesIcons)[keyof typeof CategoriesIcons]

/**
 * Keyed by the service's spelling. Vegan and free-from share one drawing, so a change to it shows
 * in both.
 */
export const categoriesIcons: Record<CategoriesIcons, ComponentType<IconProps>> = {
  baking: drawings.BakingCategoryIcon,
  beauty: drawings.BeautyCategoryIcon,
  'black-friday': drawings.BlackFridayCategoryIcon,
  bundle: drawings.BundleCategoryIcon,
  christmas: drawings.ChristmasCategoryIcon,
  clean: drawings.CleanCategoryIcon,
  drinks: drawings.DrinksCategoryIcon,
  'face-mask': drawings.FaceMaskCategoryIcon,
  food: drawings.FoodCategoryIcon,
  'free-from': drawings.FreeFromCategoryIcon,
  gift: GiftIcon,
  household: drawings.HouseholdCategoryIcon,
  offers: RewardsOffersIcon,
  snacking: drawings.SnackingCategoryIcon,
  'sports-nutrition': drawings.SportsNutritionCategoryIcon,
  vitamins: drawings.VitaminsCategoryIcon,
  vegan: drawings.FreeFromCategoryIcon,
  'weight-management': drawings.WeightManagementCategoryIcon,
}

/**
 * Only own keys count: the in operator would also accept "constructor" and return something that
 * is not an icon.
 */
const isKnown = (icon: string): icon is CategoriesIcons => Object.hasOwn(categoriesIcons, icon)

/** Only the two kinds of menu entry have icons. A missing or unknown key gets a default icon. */
export function getCategoriesIcon(icon?: string | null, nodeType?: string | null) {
  // This comes before the key check, so 'app:category' with the known key 'baking' still gets no
  // icon.
  if (nodeType !== 'app:categoriesTop' && nodeType !== 'app:menuLink') return undefined
  return icon && isKnown(icon) ? categoriesIcons[icon] : drawings.VitaminsCategoryIcon
}
