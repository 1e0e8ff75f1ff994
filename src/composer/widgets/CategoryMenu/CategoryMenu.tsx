import { use } from 'react'
import { FlatList, View } from 'react-native'
import { textOf } from '@/composer/pressOf'
import { recordsOf } from '@/composer/recordsOf'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { openLink } from '@/navigation/service/openLink'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ListRow } from '../ListRow/ListRow'
import { InsideScroller } from '../ScrollView/insideScroller'

type Category = {
  name: string
  /** The link to the category's products. */
  link?: string
  image?: { url: string }
  categories?: Category[]
  /** Some sources of the content service send the subcategories under this name instead. */
  childCategories?: Category[]
}

type CategoryMenuProps = { properties?: { categories?: Category[] }; testID?: string }

/** The menu spans the full width, so this padding aligns its icons with the page's headings. */
const inLine = { paddingHorizontal: SPACING_OUTSIDE }
const growing = { flexGrow: 1 }

const keyOf = ({ name }: Category, index: number) => `${name}-${index}`

const rowTexts = (name: string) => ({
  label: translateTemplate`Tap to view ${name} category`,
  hint: translateTemplate`Opens ${name} category`,
})

/** Returns a category's press handler, which opens its subcategories or, if it has none, its products. */
function pressOn(category: Category): (() => void) | undefined {
  const { name } = category
  const link = textOf(category.link)
  const categories = recordsOf(category.categories ?? category.childCategories)
  if (categories.length)
    return () => pushInBrowse(BrowseStackScreens.SUBCATEGORIES, { ...category, categories })
  if (!link) return undefined
  return () => void openLink(`${link}${link.includes('?') ? '&' : '?'}title=${encodeURIComponent(name)}`)
}

export function CategoryMenu({ properties, testID = 'category-menu' }: CategoryMenuProps) {
  const isInsideScroller = use(InsideScroller)
  const categories = recordsOf(properties?.categories)
  if (!categories.length) return null

  const row = (category: Category, index: number) => (
    <ListRow
      key={keyOf(category, index)}
      properties={{
        text: category.name,
        icon: { url: category.image?.url ?? '' },
        accessibility: { ...rowTexts(category.name), testID: `${testID}-item` },
      }}
      onPress={pressOn(category)}
      style={inLine}
    />
  )
  // A virtualised list inside a scroll view cannot tell which rows are visible, and React Native logs an error.
  if (isInsideScroller)
    return (
      <View testID={testID} style={growing}>
        {categories.map(row)}
      </View>
    )
  return (
    <FlatList
      data={categories}
      keyExtractor={keyOf}
      initialNumToRender={15}
      snapToInterval={49.7}
      snapToAlignment="start"
      testID={testID}
      style={growing}
      renderItem={({ item, index }) => row(item, index)}
    />
  )
}
