/*
 * Renders a page in which a group holding one link follows other widgets, and checks how far the
 * link's touch area reaches beyond it. What comes before that group decides whether the area may
 * extend upwards. The widgets pass through `readLayout` first, so `Layout` gets a tree with uuids.
 */
import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Layout } from './Layouts'
import { readLayout } from './readLayout'

const link = (testID: string) => ({
  name: 'textlink',
  properties: { text: testID, link: 'shop', accessibility: { testID } },
})
const text = { name: 'text', properties: { text: 'A text' } }
const gap = (size: string) => ({ name: 'spacing', properties: { size } })
const around = (...children: object[]) => ({ name: 'container', children })

it.each([
  ['the first widget', [], true],
  ['below a text', [link('terms'), text], true],
  ['below another link', [link('terms')], false],
  ['below a group that contains a link', [around(link('terms'), text)], false],
  ['below a linked picture', [{ name: 'image', properties: { link: 'shop' } }], false],
  ['after a small gap', [link('terms'), gap('S')], false],
  ['after a widget that shows nothing', [link('terms'), { name: 'events' }], false],
  ['after a gap that keeps touch areas apart', [link('terms'), gap('M')], true],
])('lets a link be pressed from above if no control is close there: %s', (_, before, reachesUp) => {
  const layout = readLayout({ name: 'Page', widgets: [around(...before, around(link('privacy')))] })
  renderApp(<>{layout && <Layout layoutData={layout} />}</>)
  const { top = 0, bottom } = screen.getByTestId('privacy').props.hitSlop
  // The reach is 24 in total either way: 12 above and 12 below, or all 24 below when a control is
  // close above.
  expect([top, bottom]).toEqual(reachesUp ? [12, 12] : [0, 24])
})
