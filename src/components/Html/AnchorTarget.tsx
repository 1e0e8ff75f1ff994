import type { CustomBlockRenderer, Element, Node } from '@native-html/render'
import { ScrollWaypoint } from '../ScrollView/ScrollWaypoint'

/** The tags that a link such as "#returns" can scroll to. Text within a line has no view of its own to measure. */
export const blockTags = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'p', 'div', 'section', 'article', 'li']

const isElement = (node: Node | null | undefined): node is Element => Boolean(node && 'attribs' in node)

const ownNames = ({ name, attribs }: Element) =>
  [attribs.id, name === 'a' && attribs.name].filter((one) => typeof one === 'string')

/** Lists the anchor names of an element and its descendants. Nested blocks are skipped: they are targets themselves. */
const namesWithin = (element: Element): string[] => [
  ...ownNames(element),
  ...element.children.flatMap((child) =>
    isElement(child) && !blockTags.includes(child.name) ? namesWithin(child) : [],
  ),
]

/** Editors often mark a heading with an empty link in front of it. */
function namesBefore(element: Element): string[] {
  let before = element.prev
  while (before && !isElement(before)) before = before.prev
  return before?.name === 'a' && !before.children.length ? ownNames(before) : []
}

/** Renders a block as usual, and registers it as a waypoint of the page's scroll view for each of its anchors. */
export const AnchorTarget: CustomBlockRenderer = function AnchorTarget({ TDefaultRenderer, ...props }) {
  const element = props.tnode.domNode
  const names = element ? [...namesBefore(element), ...namesWithin(element)] : []
  return names.reduce(
    (block, name) => <ScrollWaypoint id={`#${name}`}>{block}</ScrollWaypoint>,
    <TDefaultRenderer {...props} />,
  )
}
