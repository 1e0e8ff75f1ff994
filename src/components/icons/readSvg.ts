import { parse, type JsxAST, type Middleware, type XmlAST } from 'react-native-svg'
import { NUMBER } from './isReadablePath'
import { areReadable } from './svgRules'

type Values = Record<string, unknown>

/** Real drawings nest only a few levels. A shape that uses itself nests endlessly and overflows a phone's stack. */
const MAX_DEPTH = 60

const markup: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" }
const reference = /&(?:#(x[\da-fA-F]+|\d+)|(amp|lt|gt|quot|apos));/g

const characterOf = (code: string | undefined, name: string) =>
  code ? String.fromCodePoint(Number(`0${code}`)) : (markup[name] ?? '')

/** The library does not decode character references. Those for markup characters must wait until after parsing. */
const decodeAllButMarkup = (xml: string) =>
  xml.replace(reference, (whole, code: string | undefined, name: string) => {
    const character = characterOf(code, name)
    return Object.values(markup).includes(character) ? whole : character
  })
const decode = (text: string) =>
  text.replace(reference, (_, code: string | undefined, name: string) => characterOf(code, name))

/** The library leaves out the tags that it does not know, such as an editor's notes, with all that is inside them. */
const UnknownTag = parse('<metadata/>')?.Tag
const childrenOf = (element: XmlAST) =>
  element.children.filter((child): child is XmlAST => typeof child === 'object' && child.Tag !== UnknownTag)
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

/** Each `svg` element, also a nested one, becomes a view, whose style does not accept numbers written as text. */
function normaliseView(element: XmlAST) {
  const props: Values = element.props
  const style = styleOf(element)
  if (style.opacity) props.opacity = style.opacity
  const drawing = /^(fill|stroke|font|text|color|clipRule|display|backgroundColor|(letter|word)Spacing)/
  Object.keys(style).forEach((name) => drawing.test(name) || delete style[name])
}

function isReadable(element: XmlAST) {
  const { tag, props } = element
  const outline = props.points ? { d: `M${String(props.points)}` } : {}
  return [props, styleOf(element), outline].every((values) => areReadable(tag, values))
}

/** Lists the links, such as "#a", to the elements that are drawn whenever this one is. */
function linksOf(element: XmlAST): string[] {
  const { href, xlinkHref, mask, fill, stroke, marker, markerStart, markerMid, markerEnd }: Values = {
    ...styleOf(element),
    ...element.props,
  }
  const painted = [mask, fill, stroke, marker, markerStart, markerMid, markerEnd].flatMap(
    (value) => /^url\((#.+)\)$/.exec(String(value))?.[1] ?? [],
  )
  return element.tag === 'use' ? [String(href ?? xlinkHref), ...painted] : painted
}

function isTooDeep(root: XmlAST, elements: XmlAST[]) {
  const byLink = new Map(elements.map((element) => [`#${String(element.props.id)}`, element]))
  const exceeds = (element: XmlAST, depth: number): boolean => {
    const linked = linksOf(element).flatMap((link) => byLink.get(link) ?? [])
    return depth > MAX_DEPTH || [...linked, ...childrenOf(element)].some((inner) => exceeds(inner, depth + 1))
  }
  return exceeds(root, 0)
}

/**
 * Parses an external SVG document, or returns null. A value that Android cannot read would crash the app natively,
 * where no error boundary helps, so such a document is rejected on all platforms.
 */
export function readSvg(xml: string, inlineStyles?: Middleware): JsxAST | null {
  try {
    return parse(decodeAllButMarkup(xml), (document) => {
      const root = inlineStyles?.(document) ?? document
      const elements = withDescendants(root)
      elements.forEach(normalise)
      elements.filter(({ tag }) => tag === 'svg').forEach(normaliseView)
      // The app sets the picture's size.
      delete root.props.width
      delete root.props.height
      // Some servers answer with an HTML page when a file is missing.
      if (root.tag !== 'svg' || !elements.every(isReadable) || isTooDeep(root, elements))
        throw new Error('The picture cannot be drawn')
      return root
    })
  } catch {
    return null
  }
}
