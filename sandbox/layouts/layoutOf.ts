import type { Layout, WidgetNode } from '../../src/composer/layout'
import type { WidgetKey } from '../../src/composer/registry'
import type { Content, Node } from './nodes'

/** These widgets report a press only with the tracking data of the layout. The others build their own. */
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
 * Builds the layout that the app gets. A widget's id is made of its page, position and kind, so it stays the same when
 * the page is fetched again. All data goes into one list per page, and each widget names its own entries.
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
