import { readdirSync } from 'node:fs'

const name = /\.stories\.tsx$/

/**
 * Generates the module that loads all stories. "." and "/" sort before letters, so a folder's own story comes first.
 */
export function storyLoader(): string {
  const paths = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => name.test(file))
    .map((file) => `../src/${file.replaceAll('\\', '/').replace(name, '.stories')}`)
    .sort((a, b) => (a.toLowerCase() < b.toLowerCase() ? -1 : 1))
  return `// Made by "npm run generate" from the story modules in src.
/* eslint-disable @typescript-eslint/no-require-imports */
import { loadOneByOne } from './loadOneByOne'

// prettier-ignore
const modules = {
${paths.map((path) => `  '${path}': () => require('${path}'),`).join('\n')}
}

export const stories = Object.keys(modules)
export const loadStories = () => loadOneByOne(modules)
`
}
