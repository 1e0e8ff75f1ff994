import { defaultTreeAdapter, parseFragment, type DefaultTreeAdapterTypes } from 'parse5'
import type { Attributes } from './ownStyles'

type Visitor = {
  open(tag: string, attributes: Attributes): void
  text(text: string): void
  close(): void
}

/**
 * Parses HTML as browsers do. They repeat a tag such as <font> in every later paragraph until it is closed, so thousands
 * of unclosed ones would become millions of elements. All other HTML has fewer elements than characters.
 */
function parse(html: string) {
  let room = html.length + 10_000
  return parseFragment(html, {
    treeAdapter: {
      ...defaultTreeAdapter,
      createElement(...element) {
        if (!room--) throw new Error('The HTML has too many unclosed tags')
        return defaultTreeAdapter.createElement(...element)
      },
    },
  })
}

/** Visits all elements and texts in their order. A function that calls itself would fail at thousands of nested tags. */
export function walkHtml(html: string, { open, text, close }: Visitor) {
  const path = [parse(html).childNodes.values()]
  for (let nodes = path.at(-1); nodes; nodes = path.at(-1)) {
    const { value: node } = nodes.next() as { value?: DefaultTreeAdapterTypes.ChildNode }
    if (!node) {
      path.pop()
      if (path.length) close()
    } else if ('value' in node) text(node.value)
    else if ('tagName' in node) {
      open(node.tagName, Object.fromEntries(node.attrs.map(({ name, value }) => [name, value])))
      path.push(node.childNodes.values())
    }
  }
}
