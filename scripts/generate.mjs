/*
 * Installs packages before importing the loader dynamically, because the generator needs them.
 */
import { installPackages } from './setUp.mjs'

await installPackages()
const { load } = await import('./load.mjs')
load('./generate.ts')
