import { installBrowser, installPackages } from '../setUp.mjs'

await installPackages()
installBrowser()
const { load } = await import('../load.mjs')
load('./measure/measure.ts')
