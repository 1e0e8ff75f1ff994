import { app } from './app'
import { components } from './components'
import { composer } from './composer'
import { hooks } from './hooks'
import { navigation } from './navigation'
import { regional } from './regional'
import { screens } from './screens'

/** A file per feature, and one for what several use. A text stands in one of them only. */
export const dutchFiles = { app, components, composer, hooks, navigation, regional, screens }

/** Dutch texts by English template, placeholders as "%s". */
export const dutch: Readonly<Record<string, string>> = Object.assign({}, ...Object.values(dutchFiles))
