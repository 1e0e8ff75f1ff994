import { screen, waitFor } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Html } from './Html'
import { plainLines } from './plainLines'

let mockIsOffline = true
jest.mock('./HtmlContent', () => {
  if (mockIsOffline) throw new Error('The script did not load')
  return jest.requireActual<object>('./HtmlContent')
})

it.each([
  ['<p>One</p>\n<p>Two <b>bold</b> words</p>', ['One', 'Two bold words']],
  ['<h2>Care</h2><ul><li>Wash</li><li>Dry</li></ul>', ['Care', 'Wash', 'Dry']],
  ['One<br/>line &amp;lt;b&gt; &pound;5 &#8364;6 &#x2713; &unknown;', ['One line &lt;b> £5 €6 ✓ &unknown;']],
  ['<p>&nbsp;</p>a < b', ['\u00a0', 'a < b']],
])('splits the HTML %s into lines of plain text', (html, lines) => {
  expect(plainLines(html, false)).toEqual(lines)
})

it('hides a text until its formatter has loaded, and shows it unformatted if that fails', async () => {
  jest.spyOn(logSink, 'warn').mockReturnValue()
  const html = <Html htmlTestId="guide" html="<p>Read <a href='shop'>our guide</a></p>" />
  const { unmount } = renderApp(html)
  expect(screen.getByTestId('guide')).toHaveStyle({ opacity: 0 })
  await waitFor(() => expect(screen.getByTestId('guide')).not.toHaveStyle({ opacity: 0 }))
  expect(screen.getByText('Read our guide')).toBeOnTheScreen()
  unmount()

  mockIsOffline = false
  renderApp(html)
  expect(await screen.findByText('our guide')).toBeOnTheScreen()
})

it.each([
  'font-size:0',
  'font-size: 0.0em',
  'font-size:px',
  'font-size:auto',
  'font: 0px/0px Arial',
  'font: bold -2px Arial',
  'letter-spacing:5%',
  'border-width:auto',
])('leaves out the style %s, which would crash the app on Android', async (style) => {
  renderApp(<Html html={`<p style="font-size:20px">A <span style="${style};color:red">word</span></p>`} />)
  const word = await screen.findByText('word')
  expect(word).toHaveStyle({ fontSize: 20, color: 'red' })
  expect(JSON.stringify(word.props.style)).not.toMatch(/auto|%/)
})
