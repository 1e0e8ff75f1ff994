import { blockTags, unseenTags } from './tags'

const named = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    pound: '£',
    euro: '€',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    ndash: '–',
    mdash: '—',
    hellip: '…',
    bull: '•',
    reg: '®',
    trade: '™',
    copy: '©',
    deg: '°',
    eacute: 'é',
    euml: 'ë',
    iuml: 'ï',
  }),
)

function decode(entity: string, name: string): string {
  const [, hex, decimal] = /^#(?:x([\da-f]{1,6})|(\d{1,7}))$/i.exec(name) ?? []
  const code = hex ? parseInt(hex, 16) : Number(decimal)
  return code <= 0x10ffff ? String.fromCodePoint(code) : (named.get(name) ?? entity)
}

const oneOf = (tags: Set<string>) => `(${[...tags].join('|')})\\b`
// A comment without an end hides the rest, as in browsers.
const unseen = new RegExp(`<!--(?:-?>|.*?(?:-->|$))|<${oneOf(unseenTags)}[^<>]*>.*?</\\1>`, 'gi')
const blocks = new RegExp(`</?${oneOf(blockTags)}[^<>]*>`, 'gi')

/** Returns the text of an HTML fragment, one line per paragraph. Without `hasBreaks`, a <br> becomes a space. */
export const plainLines = (html: string, hasBreaks: boolean): string[] =>
  html
    .replace(/\s+/g, ' ')
    .replace(unseen, '')
    .replace(/<br\b[^<>]*>/gi, hasBreaks ? '\n' : ' ')
    .replace(blocks, '\n')
    // Nothing is raised here, so 10<sup>6</sup> would read 106.
    .replace(/(\d)(?=<su[bp]\b)/gi, '$1 ')
    .replace(/<[a-z/!?][^<>]*>/gi, '')
    .split('\n')
    .map((line) => line.trim().replace(/ {2,}/g, ' '))
    .filter(Boolean)
    // Entities are decoded last, or a decoded "<" would be taken for a tag.
    .map((line) => line.replace(/&(#?\w{1,10});/g, decode))
