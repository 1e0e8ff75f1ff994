import { installBrowser, installPackages } from '../setUp.mjs'

installPackages()
installBrowser()
const { load } = await import('../load.mjs')
load('./measure/measure.ts')
