/*
 * Shows the horizontal card lists in the catalogue: all three kinds below each other, then a
 * playground in which one kind can be chosen. The sample items are built once and shared by both
 * stories.
 */
import { group, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { origin } from '@/platform/origin'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { HorizontalScrollCards } from './HorizontalScrollCards'

/** The copies differ only in their ids, which the list uses as keys. */
const copies = <Item,>(count: number, item: Item) =>
  Array.from({ length: count }, (_, i) => ({ ...item, id: `${i}` }))

/**
 * Each sample fills the fields that its kind of card reads: a picture here, then an icon with
 * text, then a picture with a title.
 */
const brands = copies(8, { image: { url: `${origin()}/media/brand/larkmere.svg` }, link: '' })
const categories = copies(5, { icon: { type: 'Vitamins' }, text: 'Vitamins' })
const images = copies(8, {
  title: 'Duck with knife',
  image: { url: `${origin()}/media/category/food-drink.svg` },
})
/**
 * The keys have to match the names in the list of types below, because the playground looks its
 * items up by the chosen type.
 */
const itemsByType = { BrandCards: brands, CategoryIconCards: categories, ImageCards: images }
const types = ['BrandCards', 'CategoryIconCards', 'ImageCards'] as const

/**
 * This is called as a function rather than used as a component, so that each argument becomes one
 * list. The lists never change order, which makes the index good enough as a key.
 */
const Wrapped = (...lists: ComponentProps<typeof HorizontalScrollCards>['properties'][]) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    {lists.map((properties, i) => (
      <HorizontalScrollCards key={i} properties={properties} />
    ))}
  </ScreenWidget>
)

group('Composer|HorizontalScrollCards')
  .add('default', () =>
    Wrapped(
      { type: 'BrandCards', title: 'Top Brands', items: brands },
      { type: 'CategoryIconCards', title: 'Top Categories', items: categories },
      { type: 'ImageCards', title: 'Food & Drink', items: images },
    ),
  )
  .add('playground', () => {
    const type = select('Type', 'BrandCards', types)
    return Wrapped({ title: 'Configurable Cards!', type, items: itemsByType[type] })
  })
