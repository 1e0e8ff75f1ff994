import type { Layout, WidgetNode } from '../../src/composer/layout'
import type { WidgetKey } from '../../src/composer/registry'
import type { Content, Node } from './nodes'

/** These tell of a press only what the layout gives them; others build their own record. */
const reporting: WidgetKey[] = [
  'buttonauth',
  'buttonicon',
  'buttonlink',
  'cardimagecaption',
  'listrow',
  'listrowmessages',
  'textlink',
]

function reportOf({ name, properties = {} }: Node, layoutName: string) {
  const { link, action } = properties
  if (!reporting.includes(name) || !(link || action)) return undefined
  const page = layoutName.toLowerCase().replace(/\W+/g, '_')
  return { eventName: `${page}_tap_${name}`, eventParams: { component: name, link, action } }
}

/**
 * The document that the app gets. Each widget is known by its page, its place and its kind, so that it stays what it
 * is when the page is fetched again. Data goes into one list for the whole page, of which widgets name their part.
 */
export function layoutOf(path: string, name: string, content: Content[]): Layout {
  const resolveParamValues: NonNullable<Layout['resolveParamValues']> = {}

  const placed = (nodes: Content[], place: string): WidgetNode[] =>
    nodes
      .filter((node) => node !== undefined && node !== false)
      .map((node, i) => {
        const uuid = `${place}/${i}-${node.name}`
        const refs = Object.entries(node.data ?? {}).map(([key, data]) => {
          const resolver = `${key}@${uuid}`
          resolveParamValues[resolver] = { data }
          return [key, resolver] as const
        })
        return {
          uuid,
          name: node.name,
          properties: node.properties && { analytics: reportOf(node, name), ...node.properties },
          children: node.children?.length ? placed(node.children, uuid) : undefined,
          translations: node.translations,
          resolveParamRefs: refs.length ? Object.fromEntries(refs) : undefined,
        }
      })

  return { name, widgets: placed(content, path), resolveParamValues }
}
