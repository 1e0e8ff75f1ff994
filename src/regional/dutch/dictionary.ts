import { app } from './app'
import { components } from './components'
import { regional } from './regional'

/** Dutch texts by English template, placeholders as "%s". Each room adds its own in a file here. */
export const dutch: Readonly<Record<string, string>> = { ...regional, ...components, ...app }
