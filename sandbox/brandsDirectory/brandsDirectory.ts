/*
 * Answers the brand page with a directory grouped by initial and a carousel of favourites. The
 * sorted entries and their initials are worked out once, when the module loads, so that a request
 * only filters and maps them.
 */
import { brands, type BrandSlug } from '../assortment/brands'
import type { Resolvers } from '../core/graphql'
import { mediaAddress, picturePath } from '../pictures/pictures'

const entries = Object.entries(brands)
  .map(([slug, { name }]) => ({ slug, label: name }))
  .sort((a, b) => a.label.localeCompare(b.label, 'en'))

/**
 * A Set keeps the order of first appearance, so the initials follow the sorted labels.
 */
const initials = [...new Set(entries.map(({ label }) => label.charAt(0)))]

/** These brands are shown above the list. */
const favourites: BrandSlug[] = [
  'fernhall',
  'larkmere',
  'isolde-fen',
  'hazelmarch',
  'wrenbourne',
  'torvane',
  'clearbeck',
  'pebblecub',
]

export const brandsDirectory = {
  brandsDirectory: () => ({
    directory: initials.map((title) => ({
      title,
      data: entries.filter(({ label }) => label.startsWith(title)),
    })),
    content: {
      imageCarousel: {
        items: favourites.map((slug) => ({
          id: slug,
          image: mediaAddress(picturePath.brand(slug)),
          link: `shop/brands/${slug}`,
          accessibilityDescription: brands[slug].name,
        })),
      },
    },
  }),
} satisfies Resolvers
