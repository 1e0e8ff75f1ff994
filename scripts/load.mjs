import { createRequire } from 'node:module'
import { register } from 'tsx/cjs/api'

/** Runs a TypeScript file of ours in this process. */
export function load(file) {
  register()
  return createRequire(import.meta.url)(file)
}
