const fs = require('node:fs')
const path = require('node:path')

const filesIn = (folder) =>
  fs.readdirSync(path.join(__dirname, folder), { recursive: true }).map((file) => path.join(folder, file))

/**
 * The sandbox also imports from the app. Watch no more of it than that: a reload empties all baskets and signs everybody
 * out, so it must not happen whenever somebody saves one of the app's texts.
 */
const sources = () => [
  ...['.', '../src/analytics', '../src/platform/map'].flatMap(filesIn),
  '../src/regional/clocks.ts',
]

const newestChange = () =>
  Math.max(...sources().map((file) => fs.statSync(path.join(__dirname, file)).mtimeMs))

/** Runs the TypeScript sandbox inside the bundler's process, and reloads it when one of its files has changed. */
exports.sandboxInBundler = () => {
  let handler
  let loadedAt
  const load = (change) => {
    const { register } = require('tsx/cjs/api')
    handler = register({ namespace: `sandbox${change}` }).require('./handler.ts', __filename).sandbox
    loadedAt = change // set last, so that a broken file reports its error on every request
  }
  return async (req, res, next) => {
    try {
      const change = newestChange()
      if (change !== loadedAt) load(change)
      await handler(req, res, next)
    } catch (error) {
      // An unhandled rejection would end the bundler.
      res.writeHead(500).end(String(error.stack))
    }
  }
}
