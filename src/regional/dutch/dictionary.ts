import { app } from './app'
import { basket } from './basket'
import { components } from './components'
import { composer } from './composer'
import { feedback } from './feedback'
import { guidedSelling } from './guidedSelling'
import { help } from './help'
import { hooks } from './hooks'
import { listing } from './listing'
import { navigation } from './navigation'
import { onboarding } from './onboarding'
import { productPage } from './productPage'
import { products } from './products'
import { regional } from './regional'
import { reviews } from './reviews'
import { scanner } from './scanner'
import { search } from './search'
import { stores } from './stores'
import { wheel } from './wheel'

/** A file per feature, and one for what several use. A text stands in one of them only. */
export const dutchFiles = {
  app,
  basket,
  components,
  composer,
  feedback,
  guidedSelling,
  help,
  hooks,
  listing,
  navigation,
  onboarding,
  productPage,
  products,
  regional,
  reviews,
  scanner,
  search,
  stores,
  wheel,
}

/** Dutch texts by English template, placeholders as "%s". */
export const dutch: Readonly<Record<string, string>> = Object.assign({}, ...Object.values(dutchFiles))
