const fs = require('node:fs')
const path = require('node:path')

/** The sandbox reads tables of the app too. */
const folders = ['.', '../src/analytics', '../src/platform/map'].map((folder) => path.join(__dirname, folder))

const newestChange = () =>
  Math.max(
    ...folders.flatMap((folder) =>
      fs.readdirSync(folder, { recursive: true }).map((file) => fs.statSync(path.join(folder, file)).mtimeMs),
    ),
  )

/** The TypeScript sandbox inside the bundler's process, loaded anew after one of its files has changed. */
exports.sandboxInBundler = () => {
  let handler
  let loadedAt
  const load = (change) => {
    const { register } = require('tsx/cjs/api')
    handler = register({ namespace: `sandbox${change}` }).require('./handler.ts', __filename).sandbox
    loadedAt = change // only now, so that a file with a mistake in it says so each time
  }
  return async (req, res, next) => {
    try {
      const change = newestChange()
      if (change !== loadedAt) load(change)
      await handler(req, res, next)
    } catch (error) {
      // Left alone, a rejection would end the bundler.
      res.writeHead(500).end(String(error.stack))
    }
  }
}
