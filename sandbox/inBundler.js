const fs = require('node:fs')

/** The TypeScript sandbox inside the bundler's process, loaded anew after a file in this folder has changed. */
exports.sandboxInBundler = () => {
  let handler
  let loads = 0
  const load = () => {
    // Not before the first request: exports pass here too, and a watcher would keep them from ending.
    if (!loads) fs.watch(__dirname, { recursive: true }, () => (handler = undefined))
    const { register } = require('tsx/cjs/api')
    return register({ namespace: `sandbox${loads++}` }).require('./handler.ts', __filename).sandbox
  }
  return async (req, res, next) => {
    try {
      await (handler ??= load())(req, res, next)
    } catch (error) {
      // Left alone, a rejection would end the bundler.
      res.writeHead(500).end(String(error.stack))
    }
  }
}
