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

const found = circles(
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => `src/${file.replaceAll('\\', '/')}`),
)
if (found.length) {
  console.error(`Files import one another in a circle:\n${found.join('\n')}`)
  process.exitCode = 1
}
