import type { Facet } from '../service/routeParams'
import type { PathInfo } from './PathInfo'

const pieces = (text: string, separator: RegExp) => text.split(separator).filter(Boolean)

/** Parses the app's filter format: "brand:abc def,skin_type:dry". */
const parseAppFilter = (text: string): Facet[] =>
  pieces(text, /,/).map((item) => {
    const [id = '', values = ''] = item.trim().split(':')
    return { name: id.replace('_', ' '), id, values: pieces(values, / /) }
  })

/** Parses the web shop's filter format: "brand:abc+def". */
function parseWebFilter(text: string): Facet[] {
  const [name = '', values = ''] = text.split(/[_:]/)
  return [{ name, id: name, values: pieces(values, /[ +]/) }]
}

/** Parses a filter of the form "brand&abc def". */
export function parseQueryParam(text: string): Facet[] | undefined {
  if (!text.trim()) return undefined
  const [name = '', values = ''] = text.split('&')
  return [{ name, id: name, values: pieces(values, / /) }]
}

/** Returns the first field with that name, ignoring case. */
export const getPropertyIgnoreCase = <T>(record: Record<string, T>, key: string): T | undefined =>
  Object.entries(record).find(([name]) => name.toLowerCase() === key.toLowerCase())?.[1]

/** The filters that a link to a listing asks for. */
export function parseFacetsFromPathInfo(link: PathInfo): Facet[] | undefined {
  const appFilter = getPropertyIgnoreCase(link.getQuery(), 'appFilter')
  const webFilter = link.getParameter('t')?.trim()
  if (appFilter && typeof appFilter === 'string')
    return appFilter.trim() ? parseAppFilter(appFilter) : undefined
  return webFilter ? parseWebFilter(webFilter) : undefined
}

/** The sort order that a link to a listing asks for. */
export function parseSortOptionFromPathInfo(link: PathInfo): string | undefined {
  const appSort = link.getParameter('appSort')
  if (appSort !== undefined) return appSort.trim() || undefined
  // This is the only one of the web shop's sort orders that has a counterpart in the app.
  return link.getParameter('so')?.trim() === 'sort_new-in' ? 'new_tags:d' : undefined
}
