import { defaultTreeAdapter, html as names, parseFragment, type DefaultTreeAdapterTypes } from 'parse5'
import type { Attributes } from './ownStyles'

type ChildNode = DefaultTreeAdapterTypes.ChildNode
type Element = DefaultTreeAdapterTypes.Element

type Visitor = {
  open(tag: string, attributes: Attributes): void
  text(text: string): void
  close(): void
}

/** Without it, a text that begins with a part of a table would be read as the inside of one, and lose its own tables. */
const body = defaultTreeAdapter.createElement('body', names.NS.HTML, [])

/**
 * Parses HTML as browsers do. They repeat a tag such as <font> in every later paragraph until it is closed, so thousands
 * of unclosed ones would become millions of elements. All other HTML has fewer elements than characters.
 */
function parse(html: string) {
  let room = html.length + 10_000
  // Rows outside of a table, as they are copied from spreadsheets, lose their tags. That must not join their numbers.
  return parseFragment(body, html.replace(/<t[dhr]\b/gi, ' $&'), {
    treeAdapter: {
      ...defaultTreeAdapter,
      createElement(...element) {
        if (!room--) throw new Error('The HTML has too many unclosed tags')
        return defaultTreeAdapter.createElement(...element)
      },
    },
  })
}

const isNamed = (tag: string) => (node: ChildNode) => node.nodeName === tag

function attributesOf({ attrs, childNodes }: Element): Attributes {
  const attributes: Attributes = Object.fromEntries(attrs.map(({ name, value }) => [name, value]))
  // Such a list counts down to 1.
  if ('reversed' in attributes) attributes.start ??= String(childNodes.filter(isNamed('li')).length)
  return attributes
}

/** Browsers draw a table's head above its other rows and its foot below them, wherever these are written. */
function childrenOf({ tagName, childNodes }: Element): ChildNode[] {
  if (tagName !== 'table') return childNodes
  const [head, foot] = ['thead', 'tfoot'].map((name) => childNodes.find(isNamed(name)))
  const rank = (node: ChildNode) =>
    node === foot ? 2 : node !== head && /^t(head|body|foot)$/.test(node.nodeName) ? 1 : 0
  return [...childNodes].sort((one, other) => rank(one) - rank(other))
}

/** Visits all elements and texts in their order. A function that calls itself would fail at thousands of nested tags. */
export function walkHtml(html: string, { open, text, close }: Visitor) {
  const path = [parse(html).childNodes.values()]
  for (let nodes = path.at(-1); nodes; nodes = path.at(-1)) {
    const { value: node } = nodes.next() as { value?: ChildNode }
    if (!node) {
      path.pop()
      if (path.length) close()
    } else if ('value' in node) text(node.value)
    else if ('tagName' in node) {
      open(node.tagName, attributesOf(node))
      path.push(childrenOf(node).values())
    }
  }
}
