import type { Facet } from '../service/routeParams'
import type { PathInfo } from './PathInfo'

const pieces = (text: string, separator: RegExp) => text.split(separator).filter(Boolean)

/** "brand:abc def,skin_type:dry" */
const parseAppFilter = (text: string): Facet[] =>
  pieces(text, /,/).map((item) => {
    const [id = '', values = ''] = item.trim().split(':')
    return { name: id.replace('_', ' '), id, values: pieces(values, / /) }
  })

/** "brand:abc+def", as links of the web shop have it. */
function parseWebFilter(text: string): Facet[] {
  const [name = '', values = ''] = text.split(/[_:]/)
  return [{ name, id: name, values: pieces(values, /[ +]/) }]
}

/** "brand&abc def" */
export function parseQueryParam(text: string): Facet[] | undefined {
  if (!text.trim()) return undefined
  const [name = '', values = ''] = text.split('&')
  return [{ name, id: name, values: pieces(values, / /) }]
}

/** The first field of that name, whatever its capitals. */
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

/** The order that it asks for. */
export function parseSortOptionFromPathInfo(link: PathInfo): string | undefined {
  const appSort = link.getParameter('appSort')
  if (appSort !== undefined) return appSort.trim() || undefined
  // Of the web shop's own orders the app has a counterpart for this one.
  return link.getParameter('so')?.trim() === 'sort_new-in' ? 'new_tags:d' : undefined
}
