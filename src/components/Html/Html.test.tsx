import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Html } from './Html'
import { plainLines } from './plainLines'

it.each([
  ['<p>One</p>\n<p>Two <b>bold</b> words</p>', ['One', 'Two bold words']],
  ['<h2>Care</h2><ul><li>Wash</li><li>Dry</li></ul>', ['Care', 'Wash', 'Dry']],
  ['One<br/>line &amp;lt;b&gt; &pound;5 &#8364;6 &#x2713; &unknown;', ['One line &lt;b> £5 €6 ✓ &unknown;']],
  ['<p>&nbsp;</p>a < b', ['\u00a0', 'a < b']],
])('makes lines of %s', (html, lines) => {
  expect(plainLines(html, false)).toEqual(lines)
})

it('shows its text at once, and its looks when what draws them is there', async () => {
  renderApp(<Html html="<p>Read <a href='shop'>our guide</a></p>" />)
  expect(screen.getByText('Read our guide')).toBeOnTheScreen()
  expect(await screen.findByText('our guide')).toBeOnTheScreen()
})
