import { decodePart } from '@/utils/text'
import { trimSlashes } from '../service/appLinks'

type Group = Record<string, string>
type Query = Record<string, string | Group | undefined>

/** The record has no prototype, so that a parameter named "__proto__" or "constructor" is harmless. */
const emptyRecord = <T>(): Record<string, T> => Object.create(null) as Record<string, T>

const decode = (text: string) => decodePart(text.replaceAll('+', ' '))

function readQuery(text: string): Query {
  const query = emptyRecord<string | Group | undefined>()
  for (const pair of text.split('&').filter(Boolean)) {
    const [key = '', ...value] = pair.split('=')
    const name = decode(key)
    const [, group, field] = /^([^[]+)\[([^\]]*)\]/.exec(name) ?? []
    if (group === undefined || field === undefined) {
      // A parameter that is given twice is ambiguous, so it is dropped.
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

  /** Returns a parameter's value if it was given once, as a string. */
  getParameter(name: string): string | undefined {
    const value = this.query[name]
    return typeof value === 'string' ? value : undefined
  }

  /** Returns a link with another path and the same query. */
  redirectPathTo = (path: string): PathInfo => new PathInfo(path, this.query)
}
