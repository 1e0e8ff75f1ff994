import { app } from './app'
import { components } from './components'
import { composer } from './composer'
import { hooks } from './hooks'
import { navigation } from './navigation'
import { regional } from './regional'
import { screens } from './screens'

/** Dutch texts by English template, placeholders as "%s". Each room adds its own in a file here. */
export const dutch: Readonly<Record<string, string>> = {
  ...regional,
  ...components,
  ...composer,
  ...hooks,
  ...screens,
  ...navigation,
  ...app,
}
