import { parse, type JsxAST, type Middleware, type XmlAST } from 'react-native-svg'
import { NUMBER } from './isReadablePath'
import { areReadable } from './svgRules'

type Values = Record<string, unknown>

/** Drawings need a few levels. A shape that uses itself has no end of them, and overflows a phone's stack. */
const DEEPEST = 60

const markup: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" }
const reference = /&(?:#(x[\da-fA-F]+|\d+)|(amp|lt|gt|quot|apos));/g

const characterOf = (code: string | undefined, name: string) =>
  code ? String.fromCodePoint(Number(`0${code}`)) : (markup[name] ?? '')

/** The library decodes no references. Those that stand for markup have to wait until the document is parsed. */
const decodeAllButMarkup = (xml: string) =>
  xml.replace(reference, (whole, code: string | undefined, name: string) => {
    const character = characterOf(code, name)
    return Object.values(markup).includes(character) ? whole : character
  })
const decode = (text: string) =>
  text.replace(reference, (_, code: string | undefined, name: string) => characterOf(code, name))

/** Editors keep notes of their own in a document, which are never drawn. */
const childrenOf = (element: XmlAST) =>
  element.children.filter((child): child is XmlAST => typeof child === 'object' && !child.tag.includes(':'))
const withDescendants = (element: XmlAST): XmlAST[] => [
  element,
  ...childrenOf(element).flatMap(withDescendants),
]
const styleOf = (element: XmlAST) => (element.props.style ?? {}) as Values

/** Puts an element's values into the form that the phones expect. */
function normalise(element: XmlAST) {
  const props: Values = element.props
  element.children = element.children.map((child) => (typeof child === 'string' ? decode(child) : child))
  for (const [name, value] of Object.entries(props)) {
    if (typeof value === 'string') props[name] = decode(value)
    // The parser makes a number of whatever looks like one, but these are names.
    else if (['in', 'in2', 'result'].includes(name)) props[name] = String(value)
  }
  // Android knows none of SVG's values for this, and a picture takes no presses anyway.
  delete props.pointerEvents
  delete styleOf(element).pointerEvents
  // The library loses the digit before a minus sign unless a blank stands between them.
  if (props.points) props.points = (String(props.points).match(new RegExp(NUMBER, 'g')) ?? []).join(' ')
}

/** The outermost element is a view, whose size the app gives and whose style takes no numbers written as text. */
function normaliseRoot(root: XmlAST) {
  const props: Values = root.props
  const style = styleOf(root)
  delete props.width
  delete props.height
  if (style.opacity) props.opacity = style.opacity
  const drawing = /^(fill|stroke|font|text|color|clipRule|display|backgroundColor|(letter|word)Spacing)/
  Object.keys(style).forEach((name) => drawing.test(name) || delete style[name])
}

function isReadable(element: XmlAST) {
  const { tag, props } = element
  const outline = props.points ? { d: `M${String(props.points)}` } : {}
  return [props, styleOf(element), outline].every((values) => areReadable(tag, values))
}

function isTooDeep(root: XmlAST, elements: XmlAST[]) {
  const byLink = new Map(elements.map((element) => [`#${String(element.props.id)}`, element]))
  const exceeds = (element: XmlAST, depth: number): boolean => {
    const { href, xlinkHref } = element.props
    const used = element.tag === 'use' && byLink.get(String(href ?? xlinkHref))
    return depth > DEEPEST || (used ? [used] : childrenOf(element)).some((inner) => exceeds(inner, depth + 1))
  }
  return exceeds(root, 0)
}

/**
 * Reads an SVG document that came from outside, or gives null. What Android cannot read would end the app there, out of
 * reach of any error boundary, so it counts as unreadable everywhere.
 */
export function readSvg(xml: string, inlineStyles?: Middleware): JsxAST | null {
  try {
    return parse(decodeAllButMarkup(xml), (document) => {
      const root = inlineStyles?.(document) ?? document
      const elements = withDescendants(root)
      elements.forEach(normalise)
      normaliseRoot(root)
      // Some servers answer with a page of theirs where a file is missing.
      if (root.tag !== 'svg' || !elements.every(isReadable) || isTooDeep(root, elements))
        throw new Error('The picture cannot be drawn')
      return root
    })
  } catch {
    return null
  }
}
