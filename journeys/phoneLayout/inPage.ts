import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type MeasureFunction,
  type Node as YogaNode,
} from 'yoga-layout'

declare global {
  interface Window {
    /** Lays out the page as a phone would, and names the boxes that differ from the browser's. */
    comparePhoneLayout(): Promise<string[]>
  }
}

type Box = { element: Element; node: YogaNode; children: Box[] }

/** Rounding adds up to this many points. */
const TOLERANCE = 3
const PIXELS_PER_POINT = 3

const config = Yoga.Config.create()
config.setErrata(Errata.All)
config.setPointScaleFactor(PIXELS_PER_POINT)

const edges = [
  ['left', Edge.Left],
  ['top', Edge.Top],
  ['right', Edge.Right],
  ['bottom', Edge.Bottom],
] as const

/** Finds Yoga's constant for a value of CSS, such as ALIGN_FLEX_END, or undefined for the initial value. */
const constant = (group: string, value: string) =>
  (Yoga as unknown as Record<string, number | undefined>)[
    `${group}_${value.toUpperCase().replaceAll('-', '_')}`
  ]

type Style = Partial<Record<'flex' | 'flexGrow' | 'flexShrink' | 'flexBasis' | 'maxWidth', number>> & {
  WebkitOverflowScrolling?: string
}
type Fiber = {
  return: Fiber | null
  type: string | { render?: unknown; displayName?: string }
  memoizedProps: { style?: unknown }
}

const flatten = (style: unknown): Style =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : { ...(style as Style) }

/** Finds the React Native component that drew the element, and the style that the app gave to it. */
function drawnBy(element: Element): { component?: string; given: Style } {
  const [, own] = Object.entries(element).find(([key]) => key.startsWith('__reactFiber')) ?? []
  let fiber = (own as Fiber | undefined)?.return
  while (fiber && typeof fiber.type !== 'string' && !fiber.type?.render) fiber = fiber.return
  const component = typeof fiber?.type === 'object' ? fiber.type.displayName : undefined
  const isOurs = component === 'View' || component === 'Text' || component === 'TextInput'
  return isOurs ? { component, given: flatten(fiber?.memoizedProps.style) } : { given: {} }
}

/** Texts are measured here. */
const bench = document.createElement('div')
bench.style.cssText = 'position: absolute; top: 0; left: 0; visibility: hidden; contain: layout'

/** Leaves a copied text only what decides on the size of its lines. */
const bare = `position: static; margin: 0; padding: 0; border: 0; flex: none; transform: none;
  height: auto; min-width: 0; max-width: none; min-height: 0; max-height: none`

/** The browser measures texts for both layouts, so that fonts make no difference. */
function measuring(copy: HTMLElement): MeasureFunction {
  const known = new Map<string, { width: number; height: number }>()
  const measure = (room: number, mode: MeasureMode) => {
    bench.replaceChildren(copy)
    bench.style.width = mode === MeasureMode.Undefined ? 'max-content' : `${Math.max(0, room)}px`
    copy.style.width = mode === MeasureMode.AtMost ? 'fit-content' : 'auto'
    const { width, height } = copy.getBoundingClientRect()
    // Phones round a text up to whole pixels.
    const up = (length: number) => Math.ceil(length * PIXELS_PER_POINT - 0.001) / PIXELS_PER_POINT
    return { width: up(width), height: up(height) }
  }
  const fit = (own: number, room: number, mode: MeasureMode) =>
    mode === MeasureMode.Exactly ? room : mode === MeasureMode.AtMost ? Math.min(own, room) : own
  return (width, widthMode, height, heightMode) => {
    const key = `${width} ${widthMode}`
    const own = known.get(key) ?? measure(width, widthMode)
    known.set(key, own)
    return { width: fit(own.width, width, widthMode), height: fit(own.height, height, heightMode) }
  }
}

function copyOfText(text: HTMLElement): HTMLElement {
  const copy = text.cloneNode(true) as HTMLElement
  copy.style.cssText += `;${bare}`
  if (getComputedStyle(text).webkitLineClamp === 'none') copy.style.display = 'block'
  return copy
}

/** An iPhone makes a field as high as its text, up to its number of lines. */
function copyOfInput(input: HTMLInputElement | HTMLTextAreaElement): HTMLElement {
  const copy = document.createElement('div')
  const { font, letterSpacing, lineHeight } = getComputedStyle(input)
  Object.assign(copy.style, { font, letterSpacing, whiteSpace: 'pre' })
  if (input instanceof HTMLTextAreaElement) {
    Object.assign(copy.style, { whiteSpace: 'pre-wrap', maxHeight: `calc(${input.rows} * ${lineHeight})` })
  }
  copy.textContent = input.value || input.placeholder || 'I'
  return copy
}

/** Reads a computed length: a number of points, a percentage, "auto", or nothing. */
function length(styles: StylePropertyMapReadOnly, name: string) {
  const value = styles.get(name)
  if (!(value instanceof CSSUnitValue)) return String(value) === 'auto' ? ('auto' as const) : undefined
  return value.unit === 'percent' ? (`${value.value}%` as const) : value.value
}

/** Like `length`, for what cannot be "auto" on a phone. */
function fixedLength(styles: StylePropertyMapReadOnly, name: string) {
  const value = length(styles, name)
  return value === 'auto' ? undefined : value
}

function setSizes(node: YogaNode, styles: StylePropertyMapReadOnly, hasMaxWidth: boolean) {
  node.setWidth(length(styles, 'width'))
  node.setHeight(length(styles, 'height'))
  node.setMinWidth(fixedLength(styles, 'min-width'))
  node.setMinHeight(fixedLength(styles, 'min-height'))
  if (hasMaxWidth) node.setMaxWidth(fixedLength(styles, 'max-width'))
  node.setMaxHeight(fixedLength(styles, 'max-height'))
}

/** A browser expands `flex` into three other styles. Phones keep it apart, and prefer the others to it. */
function setFlex(node: YogaNode, style: CSSStyleDeclaration, basis: ReturnType<typeof length>, given: Style) {
  const { flex, flexGrow, flexShrink, flexBasis } = given
  if (flex === undefined) {
    node.setFlexGrow(Number(style.flexGrow))
    node.setFlexShrink(Number(style.flexShrink))
    node.setFlexBasis(basis === '0%' ? 0 : basis)
  } else {
    node.setFlex(flex)
    if (flexGrow !== undefined) node.setFlexGrow(flexGrow)
    if (flexShrink !== undefined) node.setFlexShrink(flexShrink)
    if (flexBasis !== undefined) node.setFlexBasis(basis)
  }
}

function setInside(node: YogaNode, style: CSSStyleDeclaration, styles: StylePropertyMapReadOnly) {
  const direction = style.display === 'block' ? 'column' : style.flexDirection
  node.setFlexDirection(constant('FLEX_DIRECTION', direction) ?? FlexDirection.Column)
  node.setFlexWrap(constant('WRAP', style.flexWrap) ?? Wrap.NoWrap)
  node.setJustifyContent(constant('JUSTIFY', style.justifyContent) ?? Justify.FlexStart)
  node.setAlignItems(constant('ALIGN', style.alignItems) ?? Align.Stretch)
  node.setAlignContent(constant('ALIGN', style.alignContent) ?? Align.FlexStart)
  node.setGap(Gutter.Column, fixedLength(styles, 'column-gap'))
  node.setGap(Gutter.Row, fixedLength(styles, 'row-gap'))
}

/** Some wrappers have no box of their own, and phones do not wrap the pages of a pager. */
const isBoxless = (element: Element) => {
  const { display, scrollSnapStop } = getComputedStyle(element)
  return display === 'contents' || scrollSnapStop === 'always'
}
const childrenOf = (element: Element): Element[] =>
  [...element.children].flatMap((child) => (isBoxless(child) ? childrenOf(child) : child))

/** Gives Yoga the styles of an element and of all that it holds. */
function build(element: Element): Box {
  const node = Yoga.Node.create(config)
  const style = getComputedStyle(element)
  const styles = element.computedStyleMap()
  const { component, given } = drawnBy(element)
  const box: Box = { element, node, children: [] }

  if (style.display === 'none') {
    node.setDisplay(Display.None)
    return box
  }
  // A browser limits texts of one line to their parent's width. Phones do not.
  setSizes(node, styles, component !== 'Text' || given.maxWidth !== undefined)
  setFlex(node, style, length(styles, 'flex-basis'), given)
  if (!component) node.setFlexShrink(0)
  node.setAlignSelf(constant('ALIGN', style.alignSelf) ?? Align.Auto)
  const [width, height = 1] = style.aspectRatio.split('/').map(Number)
  if (width) node.setAspectRatio(width / height)
  const isAbsolute = style.position === 'absolute' || style.position === 'fixed'
  node.setPositionType(isAbsolute ? PositionType.Absolute : PositionType.Relative)
  for (const [name, edge] of edges) {
    if (style.position !== 'static') node.setPosition(edge, fixedLength(styles, name))
    node.setMargin(edge, length(styles, `margin-${name}`))
    node.setPadding(edge, fixedLength(styles, `padding-${name}`))
    node.setBorder(edge, parseFloat(style.getPropertyValue(`border-${name}-width`)))
  }
  // A browser hides the overflow of a scroll view that is locked. On phones it stays a scroll view.
  const isScroller = Boolean(given.WebkitOverflowScrolling) || /auto|scroll/.test(style.overflow)
  if (isScroller) node.setOverflow(Overflow.Scroll)
  else if (style.overflow !== 'visible') node.setOverflow(Overflow.Hidden)

  if (component === 'Text') node.setMeasureFunc(measuring(copyOfText(element as HTMLElement)))
  else if (component === 'TextInput') node.setMeasureFunc(measuring(copyOfInput(element as HTMLInputElement)))
  else if (!component && !element.querySelector('[class^=css-]')) {
    // Pictures and the like have a size of their own.
    if (length(styles, 'width') === 'auto') node.setWidth(parseFloat(style.width))
    if (length(styles, 'height') === 'auto') node.setHeight(parseFloat(style.height))
  } else if (!element.hasAttribute('data-expoimage')) {
    setInside(node, style, styles)
    box.children = childrenOf(element).map(build)
    box.children.forEach((child, index) => node.insertChild(child.node, index))
  }
  return box
}

type Place = { left: number; top: number; width: number; height: number }

/** Where the browser has put a box inside its parent. That of an icon cannot be told, because it may be turning. */
function placeOf({ element }: Box, parent: Box, phone: Place): Place {
  if (!(element instanceof HTMLElement)) {
    const { width, height } = getComputedStyle(element)
    return { ...phone, width: parseFloat(width), height: parseFloat(height) }
  }
  const size = { width: element.offsetWidth, height: element.offsetHeight }
  if (element.offsetParent !== parent.element) return { ...phone, ...size }
  const { clientLeft, clientTop } = parent.element
  return { left: element.offsetLeft + clientLeft, top: element.offsetTop + clientTop, ...size }
}

function nameOf(element: Element): string {
  const id = element.closest('[data-testid]')?.getAttribute('data-testid')
  const text = element.textContent?.replace(/\s+/g, ' ').trim().slice(0, 40)
  return `#${id} "${text}"`
}

/** Lists the boxes that differ, leaving out those that differ only because of what they hold or stand beside. */
function differences(parent: Box): string[] {
  const boxes = parent.children.filter(({ element }) => getComputedStyle(element).display !== 'none')
  return boxes.flatMap((box) => {
    const found = differences(box)
    const phone = box.node.getComputedLayout()
    const browser = placeOf(box, parent, phone)
    const wrong = (['width', 'height', 'left', 'top'] as const).filter(
      (side) => Math.abs(phone[side] - browser[side]) > TOLERANCE,
    )
    if (found.length || !wrong.length) return found
    const tell = ({ left, top, width, height }: Place) => [left, top, width, height].map(Math.round).join(' ')
    return `${nameOf(box.element)}: ${tell(browser)} in the browser, ${tell(phone)} on a phone`
  })
}

function compare(): string[] {
  const roots = [...document.body.children].filter((root) => root.querySelector('[class^=css-]'))
  document.body.append(bench)
  const found = roots.flatMap((element) => {
    const root = build(element)
    root.node.setWidth(innerWidth)
    root.node.setHeight(innerHeight)
    root.node.calculateLayout(innerWidth, innerHeight)
    const wrong = differences(root)
    root.node.freeRecursive()
    return wrong
  })
  bench.remove()
  return found
}

window.comparePhoneLayout = async () => {
  let found = compare()
  // A page may still be settling, so only differences that stay for a second count.
  for (let tries = 0; found.length && tries < 10; tries++) {
    await new Promise((resolve) => setTimeout(resolve, 100))
    found = compare()
  }
  return found
}
