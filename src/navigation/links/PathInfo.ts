import { trimSlashes } from '../service/appLinks'

type Group = Record<string, string>
type Query = Record<string, string | Group | undefined>

/** Without a prototype, so that no name in a link means anything to the language. */
const emptyRecord = <T>(): Record<string, T> => Object.create(null) as Record<string, T>

/** "100%" is a search like any other: what is not well encoded counts as it stands. */
function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    return spaced
  }
}

function readQuery(text: string): Query {
  const query = emptyRecord<string | Group | undefined>()
  for (const pair of text.split('&').filter(Boolean)) {
    const [key = '', ...value] = pair.split('=')
    const name = decode(key)
    const [, group, field] = /^([^[]+)\[([^\]]*)\]/.exec(name) ?? []
    if (group === undefined || field === undefined) {
      // Given twice it says nothing for certain.
      query[name] = name in query ? undefined : decode(value.join('='))
    } else {
      const known = query[group]
      const fields = typeof known === 'object' ? known : emptyRecord<string>()
      fields[field] = decode(value.join('='))
      query[group] = fields
    }
  }
  return query
}

/** The path of a link, without slashes around it, and its query. */
export class PathInfo {
  private readonly path: string
  private readonly query: Query

  constructor(link: string, query?: Query) {
    const [address = ''] = link.split('#', 1)
    const [path = ''] = address.split('?', 1)
    this.path = trimSlashes(path)
    this.query = query ?? readQuery(address.slice(path.length + 1))
  }

  getPath = (): string => this.path
  getPathSegments = (): string[] => this.path.split('/')
  getPathSegmentAtIndex = (index: number): string => this.getPathSegments()[index] ?? ''
  getBase = (): string => this.getPathSegmentAtIndex(0)
  getQuery = (): Query => this.query

  /** A parameter that was given once, as text. */
  getParameter(name: string): string | undefined {
    const value = this.query[name]
    return typeof value === 'string' ? value : undefined
  }

  /** Another path with the same query. */
  redirectPathTo = (path: string): PathInfo => new PathInfo(path, this.query)
}
