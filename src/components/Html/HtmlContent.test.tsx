/*
 * Tests the formatter itself, without the loading and the error boundary that `Html` puts around
 * it, so most results can be read right after rendering. The base ink passed in `fontStyles`
 * stands for the mode, because backgrounds are adapted to that ink and not to a theme setting.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native'
import { StyleSheet, type TextStyle } from 'react-native'
import { device } from '@/platform/device'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { ScreenReaderContext } from '@/utils/screenReader'
import { HtmlContent } from './HtmlContent'

it.each([
  ['light', '<mark>soya</mark>'],
  ['light', '<mark style="color:white">soya</mark>'],
  ['light', '<b style="background: url(red.png) no-repeat 0 0 yellow">soya</b>'],
  ['light', '<table bgcolor="#f6f6f6"><tr><td><mark>soya</mark></td></tr></table>'],
  ['dark', '<mark>soya</mark>'],
  ['dark', 'Contains <span style="background:#ff0;color:#333">soya</span>'],
  ['dark', 'Contains <span style="background:#ff0"><span style="color:#000">soya</span></span>'],
  ['dark', '<table><tr bgcolor="#d9e2f3"><td><mark>soya</mark></td></tr></table>'],
])('keeps marked words marked and readable in %s mode: %s', (scheme, html) => {
  // Dark mode keeps 35% of each part of a pale background: yellow is 255, 255, 0, and 0.35 × 255
  // rounds to 89. White on yellow has a contrast of only about 1.1, so in light mode the ink falls
  // back to #333333.
  const [ink, paper] = scheme === 'dark' ? ['#ffffff', 'rgb(89, 89, 0)'] : ['#333333', 'yellow']
  renderApp(<HtmlContent html={html} ignoreTags={[]} fontStyles={{ color: ink }} />)
  const look = StyleSheet.flatten(screen.getByText('soya').props.style as TextStyle)
  // A span without a colour of its own inherits the base ink, hence the `?? ink`.
  expect([look?.color ?? ink, look?.backgroundColor]).toEqual([ink, paper])
})

it('draws the marker of an item in a colour for the page, not for the background of the item', () => {
  const html = '<ul><li style="background:navy;color:white">Milk</ul>'
  renderApp(<HtmlContent html={html} ignoreTags={[]} fontStyles={{ color: '#333333' }} />)
  expect(screen.getByText('Milk')).toHaveStyle({ color: 'white' })
  // The marker stands outside the navy background, where the white of the item would be lost on a
  // light page.
  expect(screen.getByTestId('html-unordered-list-indicator')).toHaveStyle({ backgroundColor: '#333333' })
})

// The two cases take different paths in `TextBlock`: a link within a sentence, and a link that is
// the whole paragraph and gets a `WholeLink` around it.
it.each(['<p>See <a href="/x">our <i>new</i> guide</a></p>', '<p><a href="/x">our <i>new</i> guide</a></p>'])(
  'gives TalkBack a link with several looks as one that it can open: %s',
  async (html) => {
    jest.replaceProperty(device, 'os', 'android')
    const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
    renderApp(
      <ScreenReaderContext value={{ isScreenReaderEnabled: true }}>
        <HtmlContent html={html} ignoreTags={[]} />
      </ScreenReaderContext>,
    )
    const link = screen.getByText('our new guide')
    // The three spans have to be joined into one string, not drawn as nested texts.
    expect(link.children).toEqual(['our new guide'])
    open.mockClear()
    await userEvent.press(link)
    // Where the link is the whole paragraph, the wrapper, the paragraph and the link within it all
    // have a press handler, but one press may open the address only once.
    expect(open).toHaveBeenCalledTimes(1)
  },
)

it('keeps the frame of a picture that Android loads again in the size of its frame', () => {
  renderApp(<HtmlContent html="<img src='/a.png' alt='Our guide'>" ignoreTags={[]} />)
  const load = (width: number, height: number) =>
    fireEvent(screen.getByLabelText('Our guide'), 'load', { nativeEvent: { source: { width, height } } })
  load(1050, 700)
  const drawn = JSON.stringify(screen.toJSON())
  expect(drawn).toContain('"width":1050')
  // The second size must be ignored, since `PictureBlock` keeps the first one it gets. Otherwise
  // the frame would shrink from 1050 to 700.
  load(700, 467)
  expect(JSON.stringify(screen.toJSON())).toBe(drawn)
})

it('draws all rows of a long table in their order', () => {
  const rows = Array.from({ length: 500 }, (_, row) => `Row ${row}`)
  renderApp(<HtmlContent html={`<table><tr><td>${rows.join('<tr><td>')}</table>`} ignoreTags={[]} />)
  // After the first 40 rows come portions of 160, 160 and 140, each mounted by the one before it.
  // A wrong slice would show here as a missing, repeated or misplaced row.
  expect(screen.getAllByText(/^Row/).map(({ children }) => children.join(''))).toEqual(rows)
})
