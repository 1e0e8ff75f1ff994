/*
 * Shows a set of category cards in the component catalogue: at rest, loading, and with editable
 * data. The sample cards are built once, when the module loads, and the stories share them.
 */
import { action, boolean, group, object } from '@catalogue'
import { appUrl } from '@/navigation/service/appLinks'
import { Screen } from '../../Screen/Screen'
import { CategoryCards, type CategoryCardsProps } from '../CategoryCards'

/**
 * The spoken description is separate from the title: 'CBD Oil' gives "CBD Oil category card" under
 * the title "CBD Oils".
 */
const card = (id: string, title: string, description: string, backgroundColor: string, path: string) => ({
  id,
  title,
  accessibilityDescription: `${description} category card`,
  backgroundColor,
  link: appUrl(path),
})

/**
 * Keep the ids unique: a lookup by id, as in CategoryCardsSection, finds just the first of two
 * equal ones.
 */
const sampleCards = [
  card('1', 'Vitamins', 'Vitamins', '#FDDCA6', 'shop/vitamins-supplements/vitamins'),
  card('2', 'CBD Oils', 'CBD Oil', '#D6ECB3', 'shop/vitamins-supplements/cbd-oils'),
  card('3', 'Breakfast', 'Breakfast', '#D4E4F2', 'shop/vitamins-supplements/breakfast'),
  card('4', 'Creams', 'Creams', '#FDDCA6', 'shop/creams'),
  card('5', 'Snacks', 'Snacks', '#D6ECB3', 'shop/snacks'),
]

const WrappedCategoryCards = (props: Pick<CategoryCardsProps, 'categoryCards' | 'loading'>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CategoryCards {...props} onSelectItem={action('onSelectItem')} />
  </Screen>
)

group('Components|CategoryCards')
  .add('default', () => <WrappedCategoryCards categoryCards={sampleCards} loading={false} />)
  .add('loading', () => <WrappedCategoryCards categoryCards={sampleCards} loading />)
  .add('playground', () => (
    <WrappedCategoryCards
      categoryCards={object('categoryCards', sampleCards)}
      loading={boolean('loading', false)}
    />
  ))
