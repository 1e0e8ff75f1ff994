import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/** A line holds one module: `__d(function, id, what it needs)`. What it imports later has an address in `paths`. */
function moduleIn(line) {
  const [, start, id, needs] = /^(__d\(.*,(\d+|"[^"]+"),)([[{].*[\]}])\);?$/.exec(line) ?? []
  if (!id) return undefined
  const { paths = {}, ...byIndex } = JSON.parse(needs)
  const later = new Set([...start.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , index]) => index))
  return {
    id: String(JSON.parse(id)),
    line,
    needs: Object.entries(byIndex).map(([index, need]) => ({ id: String(need), isLater: later.has(index) })),
    withPaths: (more) => `${start}${JSON.stringify({ ...byIndex, paths: { ...paths, ...more } })});`,
  }
}

/**
 * The bundler gathers what two screens share in one script, and has the page load that at its start: each new screen
 * would slow it down. So every script gets what it needs of that one, and the page does without it. A module that
 * arrives twice is kept once.
 */
export function spreadSharedModules(folder) {
  const place = join(folder, SCRIPTS)
  const sharedFile = readdirSync(place).find((file) => file.startsWith('__common-'))
  if (!sharedFile) return
  const linesOf = (file) => readFileSync(join(place, file), 'utf8').split('\n')
  const shared = new Map(
    linesOf(sharedFile).flatMap((line) => {
      const module = moduleIn(line)
      return module ? [[module.id, module]] : []
    }),
  )
  rmSync(join(place, sharedFile))

  /** Shared modules that somebody imports later: each has a script of its own, named by its number here. */
  const importedLater = new Map()
  const addressed = (module) => {
    const later = module.needs.filter(({ id, isLater }) => isLater && shared.has(id))
    if (!later.length) return module.line
    const addressOf = ({ id }) => {
      if (!importedLater.has(id)) importedLater.set(id, `shared-${importedLater.size}.js`)
      return [id, `/${SCRIPTS}/${importedLater.get(id)}`]
    }
    return module.withPaths(Object.fromEntries(later.map(addressOf)))
  }

  const completed = (lines) => {
    const added = new Map()
    const add = ({ needs }) => {
      for (const { id, isLater } of needs) {
        const module = shared.get(id)
        if (isLater || !module || added.has(id)) continue
        added.set(id, addressed(module))
        add(module)
      }
    }
    const own = lines.map((line) => {
      const module = moduleIn(line)
      if (!module) return line
      add(module)
      return addressed(module)
    })
    return [...added.values(), ...own].join('\n')
  }
  for (const file of readdirSync(place)) writeFileSync(join(place, file), completed(linesOf(file)))
  // Grows while it is gone through.
  for (const [id, file] of importedLater) writeFileSync(join(place, file), completed([shared.get(id).line]))
  moveScripts(folder, place, sharedFile)
}

/** Browsers keep these files for good, so all addresses change with the content. */
function moveScripts(folder, place, gone) {
  const hash = createHash('sha256')
  const files = readdirSync(place).map((file) => join(place, file))
  files.forEach((file) => hash.update(readFileSync(file)))
  const next = SCRIPTS.replace('web', hash.digest('hex').slice(0, 16))
  const page = join(folder, 'index.html')
  for (const file of [page, ...files]) {
    const text = readFileSync(file, 'utf8').replace(
      new RegExp(`<script src="[^"]*/${gone}"[^>]*></script>`),
      '',
    )
    writeFileSync(file, text.replaceAll(SCRIPTS, next))
  }
  renameSync(place, join(folder, next))
}
