/*
 * Installs packages and browser first, because load.mjs imports tsx, then runs measure.ts.
 */
import { installBrowser, installPackages } from '../setUp.mjs'

await installPackages()
await installBrowser()
const { load } = await import('../load.mjs')
load('./measure/measure.ts')
