import { app } from './app'
import { basket } from './basket'
import { components } from './components'
import { composer } from './composer'
import { guidedSelling } from './guidedSelling'
import { hooks } from './hooks'
import { listing } from './listing'
import { navigation } from './navigation'
import { productPage } from './productPage'
import { products } from './products'
import { regional } from './regional'
import { scanner } from './scanner'
import { screens } from './screens'
import { search } from './search'

/** A file per feature, and one for what several use. A text stands in one of them only. */
export const dutchFiles = {
  app,
  basket,
  components,
  composer,
  guidedSelling,
  hooks,
  listing,
  navigation,
  productPage,
  products,
  regional,
  scanner,
  screens,
  search,
}

/** Dutch texts by English template, placeholders as "%s". */
export const dutch: Readonly<Record<string, string>> = Object.assign({}, ...Object.values(dutchFiles))
