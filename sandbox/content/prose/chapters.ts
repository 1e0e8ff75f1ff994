import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Site } from '../../regions/sites'

export const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

const inline = (line: string) =>
  escaped(line)
    .replaceAll(' // ', '<br/>')
    .replace(/!\[([^\]]*)\]\(([^)]+)\)/g, '<img src="$2" alt="$1">')
    .replace(/\[([^\]]+)\]\(([^)]+)\)/g, '<a href="$2">$1</a>')

const htmlOf = (lines: string[]) =>
  lines
    .map((line) => (line.startsWith('- ') ? `<li>${inline(line.slice(2))}</li>` : `<p>${inline(line)}</p>`))
    .join('')
    .replace(/(<li>.*?<\/li>)+/g, '<ul>$&</ul>')

/** Splits lines at the headings of one level. The first piece holds the lines before the first heading. */
const cutAt = (mark: string, lines: string[]) =>
  lines.reduce<string[][]>(
    (pieces, line) => {
      if (line.startsWith(`${mark} `)) pieces.push([line.slice(mark.length + 1)])
      else pieces.at(-1)?.push(line)
      return pieces
    },
    [[]],
  )

/**
 * Reads long texts in the site's language: chapters as in Markdown, a paragraph or an item of a list on each line.
 *
 *     # what others know it by | more of that kind
 *     introduction
 *     ## title of a part
 *     text, in which {names} stand for figures, [text](path) for a link, ![description](path) for a picture and
 *     " // " for a new line
 */
export function chaptersOf(name: string, { language }: Site, figures: Record<string, string> = {}) {
  const text = readFileSync(join(__dirname, `${name}.${language.languageCode}.txt`), 'utf8')
  const lines = text
    .replace(/\{(\w+)\}/g, (hole, figure: string) => figures[figure] ?? hole)
    .split('\n')
    .filter(Boolean)
  const [, ...chapters] = cutAt('#', lines)
  return chapters.map(([heading = '', ...content]) => {
    const [introduction = [], ...parts] = cutAt('##', content)
    return {
      heading: heading.split(' | '),
      introduction: introduction.join(' '),
      parts: parts.map(([title = '', ...paragraphs]) => ({ title, content: htmlOf(paragraphs) })),
    }
  })
}
