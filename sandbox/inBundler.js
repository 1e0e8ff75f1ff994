const fs = require('node:fs')
const path = require('node:path')

/** The sandbox also imports from these folders of the app. */
const folders = ['.', '../src/analytics', '../src/platform/map', '../src/regional'].map((folder) =>
  path.join(__dirname, folder),
)

const newestChange = () =>
  Math.max(
    ...folders.flatMap((folder) =>
      fs.readdirSync(folder, { recursive: true }).map((file) => fs.statSync(path.join(folder, file)).mtimeMs),
    ),
  )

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
