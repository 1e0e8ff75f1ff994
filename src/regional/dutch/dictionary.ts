import { account } from './account'
import { basket } from './basket'
import { checkout } from './checkout'
import { checkoutSummary } from './checkoutSummary'
import { collection } from './collection'
import { components } from './components'
import { composer } from './composer'
import { contactDetails } from './contactDetails'
import { delivery } from './delivery'
import { expertAdvice } from './expertAdvice'
import { feedback } from './feedback'
import { guidedSelling } from './guidedSelling'
import { help } from './help'
import { homeSections } from './homeSections'
import { hooks } from './hooks'
import { listing } from './listing'
import { loyalty } from './loyalty'
import { messages } from './messages'
import { navigation } from './navigation'
import { onboarding } from './onboarding'
import { orderConfirmation } from './orderConfirmation'
import { orders } from './orders'
import { productPage } from './productPage'
import { products } from './products'
import { regional } from './regional'
import { registration } from './registration'
import { reviews } from './reviews'
import { scanner } from './scanner'
import { search } from './search'
import { stores } from './stores'
import { wheel } from './wheel'

/** There is one file per feature, and one for shared texts. Each text appears in only one file. */
export const dutchFiles = {
  account,
  basket,
  checkout,
  checkoutSummary,
  collection,
  components,
  composer,
  contactDetails,
  delivery,
  expertAdvice,
  feedback,
  guidedSelling,
  help,
  homeSections,
  hooks,
  listing,
  loyalty,
  messages,
  navigation,
  onboarding,
  orderConfirmation,
  orders,
  productPage,
  products,
  regional,
  registration,
  reviews,
  scanner,
  search,
  stores,
  wheel,
}

/** Maps each English template to its Dutch text. Placeholders are written as "%s". */
export const dutch: Readonly<Record<string, string>> = Object.assign({}, ...Object.values(dutchFiles))
