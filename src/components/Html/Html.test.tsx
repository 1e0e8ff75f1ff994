/*
 * Checks the path from an HTML string to what stands on the screen. The first cases call the
 * splitter for plain text directly, and the others render `Html` with its loader, error boundary
 * and blocks. The samples serve several tests, which compare their words, list numbers and link
 * addresses, so a change to a sample may need new expectations here.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Html } from './Html'
import { loadHtmlContent } from './loadedContent'
import { plainLines } from './plainLines'
import { samples } from './samples'

// With the renderer loaded up front, the tests below meet formatted text. Otherwise `Html` would
// first draw the hidden plain text.
beforeAll(loadHtmlContent)

// Entities are decoded only once, so `&amp;lt;` ends as `&lt;` and not as `<`. The space before a
// superscript keeps £24 99 from being read as £2499.
it.each([
  ['<p>One</p>\n<p>Two <b>bold</b> words</p>', ['One', 'Two bold words']],
  ['<h2>Care</h2><ul><li>Wash</li><li>Dry</li></ul>', ['Care', 'Wash', 'Dry']],
  ['One<br/>line &amp;lt;b&gt; &pound;5 &#8364;6 &#x2713; &unknown;', ['One line &lt;b> £5 €6 ✓ &unknown;']],
  ['<p>&nbsp;</p>3 < 5 > 2 <!-- a', ['\u00a0', '3 < 5 > 2']],
  ['<p>£24<sup>99</sup></p>', ['£24 99']],
  ['<!--[if mso]><p>a</p>--><style>p {}</style><td>Salt</td><td>1 g</td>', ['Salt', '1 g']],
])('splits the HTML %s into lines of plain text', (html, lines) => {
  // With `false`, a `<br/>` becomes a space instead of a new line. `PlainText` passes the same
  // value when "br" is among the ignored tags, as it is by default.
  expect(plainLines(html, false)).toEqual(lines)
})

it('formats the text that follows one that cannot be read', async () => {
  jest.spyOn(logSink, 'error').mockReturnValue()
  jest.spyOn(console, 'error').mockReturnValue()
  // No font is ever closed, and HTML parsers open such elements again in the next paragraph, so
  // the nesting grows with each one. The sizes differ because the HTML standard keeps at most
  // three identical open elements.
  const unclosed = Array.from({ length: 300 }, (_, size) => `<p><font size="${size}">Milk`).join('')
  const { rerender } = renderApp(<Html html={unclosed} />)
  // The fallback draws these lines in portions of 40, 160 and 100, which makes 300.
  expect(await screen.findAllByText('Milk')).toHaveLength(300)
  rerender(<Html html="<ul><li>Soya</ul>" />)
  // Only formatted text has this marker. It appears because `Html` uses the string as the key of
  // its error boundary: without that key, the boundary would go on showing the fallback.
  expect(screen.getByTestId('html-unordered-list-indicator')).toBeOnTheScreen()
})

/** The text of a view, with a space between blocks. The markers of lists are left out. */
const textOf = ({ type, props, children }: ReactTestInstance): string =>
  /^html-.*-indicator$/.test(String(props.testID))
    ? ''
    : children
        .map((child) => (typeof child === 'string' ? child : textOf(child)))
        .join(String(type) === 'Text' ? '' : ' ')

// These are the words that a browser shows for the samples.
it.each([
  [
    'word',
    'Iron tablets: how to take them Contains milk and soya. Keep this leaflet. · Do not exceed the stated dose. Dose by age Adults and children over 12 years 1 or 2 tablets each morning, with a glass of water Younger children Do not give without advice See also our leaflets.',
  ],
  [
    'googleDocs',
    'How do I return an item? Vouchers can not be exchanged. For all else: Choose how to send it: take it to a store, or post it with the label from your order. Wait for our e-mail. The refund takes up to five working days from the day on which the parcel reaches us.',
  ],
  [
    'shopEditor',
    'Overnight cream New recipe: see our offers Wake up to softer, calmer skin Ingredients Aqua, Prunus Amygdalus Dulcis (sweet almond) Oil, 10⁶ CFU Lactobacillus Without perfume For very dry skin 50 ml £14.00 £9.99 In short Vegan Never tested on animals Made in the Netherlands Store below 25 °C Questions? Ask our experts Start a chat Download the leaflet',
  ],
] as const)('shows all words of a text from %s in their order', async (from, words) => {
  renderApp(<Html htmlTestId="page" html={samples[from]} />)
  await waitFor(() => expect(screen.getByTestId('page')).not.toHaveStyle({ opacity: 0 }))
  // In this pattern `\s` also matches no-break spaces, so they count as ordinary ones here.
  expect(textOf(screen.getByTestId('page')).replace(/\s+/g, ' ').trim()).toBe(words)
})

it('numbers only the items of a list, from the number that the text gives', async () => {
  renderApp(<Html html={samples.googleDocs} />)
  const numbers = await screen.findAllByTestId('html-ordered-list-indicator')
  expect(numbers.map(({ children }) => children.join(''))).toEqual(['2.', '3.'])
})

it('shows the picture of the next text where the one before it failed', async () => {
  const { rerender } = renderApp(<Html html="<img src='/old.png' alt='Old leaflet'>" />)
  fireEvent(await screen.findByLabelText('Old leaflet'), 'error', { nativeEvent: { error: 'Not found' } })
  // A failed picture gives way to its description, which is found as text. A picture that is still
  // shown is found by its label, as below.
  expect(screen.getByText('Old leaflet')).toBeOnTheScreen()
  // `PictureBlock` keeps the failure in its state. The new string has to mount a new block, or the
  // new picture would be replaced by its description too.
  rerender(<Html html="<img src='/new.png' alt='New leaflet'>" />)
  expect(screen.getByLabelText('New leaflet')).toBeOnTheScreen()
})

it("completes the address of a link to a file on the retailer's site", async () => {
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  renderApp(<Html html={samples.shopEditor} />)
  await userEvent.press(await screen.findByText('Download the leaflet'))
  // The pattern leaves the host open, since the prefix comes from the region's configuration.
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^http.+\/customer-service\/leaflet\.pdf$/))
})

it.each([
  ['dark', 'color:#333', undefined],
  ['dark', 'color:#000;background:#fff', undefined],
  ['dark', 'color:red', 'red'],
  ['light', 'color:white', undefined],
  ['light', 'color:white;background:#00594c', 'white'],
])('in %s mode, shows the style %s only if it can be read', async (scheme, style, colour) => {
  // The base colour alone makes the mode here: `paletteOf` assumes a dark page behind bright ink
  // and a light page behind dark ink.
  const base = scheme === 'dark' ? '#ffffff' : '#333333'
  renderApp(<Html fontStyles={{ color: base }} html={`<p>A <span style="${style}">word</span></p>`} />)
  // A refused colour leaves the span with the look of its surroundings, so the sentence is found
  // as one text. White on #00594c has a contrast of about 8, well above the required 3, and
  // therefore stays a span of its own.
  expect(await screen.findByText(colour ? 'word' : 'A word')).toHaveStyle({ color: colour ?? base })
})

it.each([
  'height:15pt;width:600px',
  'line-height:auto',
  'font-size:0',
  'font-size: 0.0em',
  'font-size:px',
  'font-size:auto',
  'font: 0px/0px Arial',
  'font: bold -2px Arial',
  'letter-spacing:5%',
  'border-width:auto',
])('leaves out the style %s, which breaks the page or would crash the app on Android', async (style) => {
  // The red after each bad style shows that only the bad part is dropped, and it makes the word a
  // span that can be found by itself. The 20 of the paragraph must survive a size of zero or one
  // without a number.
  renderApp(<Html html={`<p style="font-size:20px">A <span style="${style};color:red">word</span></p>`} />)
  const word = await screen.findByText('word')
  expect(word).toHaveStyle({ fontSize: 20, color: 'red' })
  expect(JSON.stringify(word.props.style)).not.toMatch(/auto|%|600/)
})
