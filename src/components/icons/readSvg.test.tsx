/*
 * Checks which SVG documents are drawn and which values reach the native views. Most cases go
 * through `draw`, which collects the props of all views with a given name, so a rejected document
 * shows as an empty list. The last test calls `fetchSvg` directly, over a mocked network.
 */
import { render, screen } from '@testing-library/react-native'
import { SvgText } from './ForeignSvg'
import { fetchSvg } from './fetchSvg'

/** Renders a document and returns what the native views of the given name receive. */
function draw(content: string, root = '', view = 'RNSVGSvgView') {
  render(<SvgText xml={`<svg ${root}>${content}</svg>`} width={24} height={24} />)
  return screen.UNSAFE_root.findAll(({ type }) => String(type) === view).map(({ props }) => props)
}

// In `M0 0L1`, `L` takes two numbers: the second read finds nothing, which becomes NaN and fails
// the size comparison. The last three cases link back to themselves, so following their links
// exceeds `MAX_DEPTH`.
it.each([
  '<path d="L1 1"/>',
  '<path d="M0 0L1"/>',
  '<path d="M0 0 1.5"/>',
  '<path d="M0,,0"/>',
  '<path d="M0 0z1 1"/>',
  '<path d="M0 0LNaN 1"/>',
  '<path d="M0 0h1e99"/>',
  '<path d="M0 0a1 1 0 2 0 1 1"/>',
  '<path d="M0&#160;0"/>',
  '<path d="7"/>',
  '<polygon points="0,0 1,1 2"/>',
  '<rect width="1rem" height="1"/>',
  '<rect x="1 2"/>',
  '<g><image height="auto"/></g>',
  '<path style="stroke-width: inherit"/>',
  '<path stroke-dasharray="null"/>',
  '<g font-size="medium"/>',
  '<text text-anchor="left">A</text>',
  '<marker orient="auto-start-reverse"/>',
  '<filter><feBlend mode="overlay"/></filter>',
  '<g id="a"><use href="#a"/></g>',
  '<mask id="a"><rect mask="url(#a)"/></mask>',
  '<pattern id="a"><rect style="fill:url(#a)"/></pattern>',
])('does not draw an SVG with %s, which would crash the app on Android', (content) => {
  expect(draw(content)).toEqual([])
})

// Arc flags are one character each, so `011 1` reads as the flags 0 and 1 and the end point 1 1.
// The last case passes because the root's own size is dropped before the check.
it.each([
  ['<path d=" M.5.5-1e-2+3l1,2,3 4a1 1 0 011 1H2.Zm1 1"/><path d=""/>', ''],
  ['<rect x="10%" width="1.5em" height="2px" stroke-dasharray="1, 2 3"/>', ''],
  ['<path style="font-size:medium;&#10;stroke-dasharray:none"/><editor:page width="auto"/>', ''],
  ['<text x="1 2" font-weight="600" letter-spacing="normal">A</text>', ''],
  ['<path id="a"/><use href="#a"/><use xlink:href="#a"/>', ''],
  ['<switch><foreignObject><div style="height:auto"/></foreignObject></switch><path/>', ''],
  ['<radialGradient id="a" r="50%"><stop offset=".5"/></radialGradient><path fill="url(#a)"/>', ''],
  ['<path/>', 'width="1rem" height="auto" style="width:auto"'],
])('draws the valid SVG content %s with the root attributes "%s"', (content, root) => {
  expect(draw(content, root)).toMatchObject([{ bbWidth: 24, bbHeight: 24 }])
})

// `&amp;lt;` has to end as `&lt;`: its result must not be decoded a second time.
it.each([
  ['<path d="M0 0&#xA;&#9;h9"/>', 'RNSVGPath', 'd', 'M0 0\n\th9'],
  ['<polyline points="0,0 5-5"/>', 'RNSVGPath', 'd', 'M0 0 5 -5'],
  ['<path pointer-events="all"/>', 'RNSVGPath', 'pointerEvents', undefined],
  ['<text>&#163;5 &amp;lt; &#60;b&gt;</text>', 'RNSVGTSpan', 'content', '£5 &lt; <b>'],
  ['<filter><feOffset result="1"/></filter>', 'RNSVGFeOffset', 'result', '1'],
])('hands over %s in a form that phones can read', (content, view, name, value) => {
  // Comparing the whole list also demands exactly one such view, even where the expected value is
  // undefined.
  expect(draw(content, '', view).map((props) => props[name])).toEqual([value])
})

it('passes numbers in the style of an outer or nested SVG as numbers, not as text', () => {
  const look = 'style="opacity:0.5;z-index:1"'
  const styles = draw(`<svg ${look}/>`, look).map(({ style }) => JSON.stringify(style))
  expect(styles).toEqual([expect.stringContaining('"opacity":0.5'), expect.stringContaining('"opacity":0.5')])
  expect(styles.join()).not.toMatch(/"[\d.]+"/)
})

it.each([
  ['2px', true],
  ['1rem', false],
])('checks a stroke width of %s in a style rule (is drawn: %s)', async (width, isDrawn) => {
  // The width stands only in the rule, so it is checked only if the rule is inlined into the path
  // first.
  const xml = `<svg><style>.a{stroke-width:${width}}</style><path class="a"/></svg>`
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(xml))
  expect(Boolean(await fetchSvg('https://shop.test/a.svg'))).toBe(isDrawn)
})
