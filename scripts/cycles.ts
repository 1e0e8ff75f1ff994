import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** Matches imports and captures their names, because type-only imports do not count. */
const imports = /(?:import|export)\s+(?!type\b)(?:([^'"]*?)\s*from\s*)?'([^']+)'|import\(\s*'([^']+)'\s*\)/g
const areTypes = (names: string) => {
  const listed = /^\{(.*)\}$/s
    .exec(names.trim())?.[1]
    ?.split(',')
    .filter((name) => name.trim())
  return Boolean(listed?.every((name) => name.trim().startsWith('type ')))
}

const endings = ['.ts', '.tsx', '/index.ts', '/index.tsx']

function fileOf(from: string, wanted: string) {
  if (!/^(@\/|\.)/.test(wanted)) return undefined
  const path = wanted.startsWith('@/') ? wanted.replace('@', 'src') : join(dirname(from), wanted)
  return endings.map((ending) => path + ending).find((file) => existsSync(file))
}

const importsOf = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(imports)]
    .filter(([, names]) => !names || !areTypes(names))
    .map(([, , named, lazy]) => fileOf(file, named ?? lazy ?? ''))
    .filter((target) => target !== undefined)

/** Finds each import cycle once. Lint could find them too, but it takes minutes. */
function circles(files: string[]) {
  const found: string[] = []
  const done = new Set<string>()
  const visit = (file: string, path: string[]) => {
    const start = path.indexOf(file)
    if (start >= 0) found.push([...path.slice(start), file].join('\n  → '))
    if (start >= 0 || done.has(file)) return
    for (const target of importsOf(file)) visit(target, [...path, file])
    done.add(file)
  }
  files.forEach((file) => visit(file, []))
  return found
}

/**
 * Finds modules and folders whose names differ only by upper and lower case. Macs and Windows take them for the same, so an
 * import gets the wrong one there.
 */
function alike(paths: string[]) {
  const names = new Set(paths.map((path) => path.replace(/(\.web)?\.tsx?$/, '')))
  const groups = Map.groupBy(names, (name) => name.toLowerCase())
  return [...groups.values()].filter(({ length }) => length > 1).map((same) => same.join(' and '))
}

const pathsIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(
    (path) => `${folder}/${path.replaceAll('\\', '/')}`,
  )

function report(fault: string, found: string[]) {
  if (!found.length) return
  console.error(`${fault}:\n${found.join('\n')}`)
  process.exitCode = 1
}
report('Files import one another in a circle', circles(pathsIn('src').filter((path) => /\.tsx?$/.test(path))))
report(
  'These names differ only by upper and lower case, so choose another for one of them',
  alike(['src', 'sandbox', 'storybook', 'journeys', 'scripts'].flatMap(pathsIn)),
)
