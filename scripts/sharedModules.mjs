import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/** Splits a bundle into its modules and its closing statements. Each starts a line and may span several. */
const piecesOf = (text) => text.split(/\n(?=__d\(|__r\(|\/\/#)/)

/** A module is `__d(function, id, dependencies)`. Its lazy imports have their addresses in `paths`. */
function moduleIn(piece) {
  if (!piece.startsWith('__d(')) return undefined
  const [, start, id, needs] = /^(__d\(.*,(\d+|"[^"]+"),)([[{][^()]*[\]}])\);?\s*$/s.exec(piece) ?? []
  if (!id) throw new Error(`The bundler writes its modules in another way by now: ${piece.slice(-200)}`)
  const { paths = {}, ...byIndex } = JSON.parse(needs)
  const later = new Set([...start.matchAll(/\((\w+)\[(\d+)\],\1\.paths/g)].map(([, , index]) => index))
  return {
    id: String(JSON.parse(id)),
    text: piece,
    needs: Object.entries(byIndex).map(([index, need]) => ({ id: String(need), isLater: later.has(index) })),
    withPaths: (more) => `${start}${JSON.stringify({ ...byIndex, paths: { ...paths, ...more } })});`,
  }
}

/**
 * The bundler puts the modules that two screens share into one script and loads it at the start, so each new screen
 * would slow the start down. This copies into each script the shared modules that it needs, and drops the shared
 * script. A module that arrives twice is registered once.
 */
export function spreadSharedModules(folder) {
  const place = join(folder, SCRIPTS)
  const sharedFile = readdirSync(place).find((file) => file.startsWith('__common-'))
  if (!sharedFile) return
  const partsOf = (file) => piecesOf(readFileSync(join(place, file), 'utf8'))
  const shared = new Map(
    partsOf(sharedFile).flatMap((piece) => {
      const module = moduleIn(piece)
      return module ? [[module.id, module]] : []
    }),
  )
  rmSync(join(place, sharedFile))

  /** A shared module that is imported lazily gets a script of its own. This maps its id to that file. */
  const importedLater = new Map()
  const addressed = (module) => {
    const later = module.needs.filter(({ id, isLater }) => isLater && shared.has(id))
    if (!later.length) return module.text
    const addressOf = ({ id }) => {
      if (!importedLater.has(id)) importedLater.set(id, `shared-${importedLater.size}.js`)
      return [id, `/${SCRIPTS}/${importedLater.get(id)}`]
    }
    return module.withPaths(Object.fromEntries(later.map(addressOf)))
  }

  const completed = (pieces) => {
    const added = new Map()
    const add = ({ needs }) => {
      for (const { id, isLater } of needs) {
        const module = shared.get(id)
        if (isLater || !module || added.has(id)) continue
        added.set(id, addressed(module))
        add(module)
      }
    }
    const own = pieces.map((piece) => {
      const module = moduleIn(piece)
      if (!module) return piece
      add(module)
      return addressed(module)
    })
    return [...added.values(), ...own].join('\n')
  }
  for (const file of readdirSync(place)) writeFileSync(join(place, file), completed(partsOf(file)))
  // The map grows during this loop.
  for (const [id, file] of importedLater) writeFileSync(join(place, file), completed([shared.get(id).text]))
  moveScripts(folder, place, sharedFile)
}

/** Browsers cache these files for good, so their addresses must change with their content. */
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
