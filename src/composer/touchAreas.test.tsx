/*
 * Renders two groups of links and reads each link's `hitSlop`, to check that a touch area grows
 * downwards when something stands above it.
 */
import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Layout } from './Layouts'
import { readLayout } from './readLayout'

const link = (testID: string) => ({
  name: 'textlink',
  properties: { text: testID, link: 'shop', accessibility: { testID } },
})
const around = (...children: object[]) => ({ name: 'container', children })

it('lets no touch area reach over the widgets before it', () => {
  const widgets = [around(link('first'), link('second')), around(link('in the next group'))]
  const layout = readLayout({ name: 'Page', widgets })
  renderApp(<>{layout && <Layout layoutData={layout} />}</>)
  const reach = (testID: string) => {
    // A missing top counts as 0. A link with a widget before it has 0 above and 24 below instead
    // of 12 and 12, so the total stays 24, even for the first link of a later group.
    const { top = 0, bottom } = screen.getByTestId(testID).props.hitSlop
    return [top, bottom]
  }
  expect(['first', 'second', 'in the next group'].map(reach)).toEqual([
    [12, 12],
    [0, 24],
    [0, 24],
  ])
})
