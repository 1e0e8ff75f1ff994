import { render, screen } from '@testing-library/react-native'
import { Platform, Text, View } from 'react-native'
import { Coverable, useModalLayer } from '.'

const Layer = ({ isOpen, name }: { isOpen: boolean; name: string }) => (
  <View {...useModalLayer(isOpen)}>
    <Text>{name}</Text>
  </View>
)

/** The test library would also respect `accessibilityViewIsModal`, which Android ignores. */
function isHiddenByItself(text: string): boolean {
  for (let node = screen.getByText(text, { includeHiddenElements: true }).parent; node; node = node.parent)
    if (node.props?.importantForAccessibility === 'no-hide-descendants') return true
  return false
}

const texts = ['Page', 'Notice', 'Drawer', 'Alert']

it.each([
  ['nothing is open', [], ['Page', 'Notice']],
  ['a drawer is open', ['Drawer'], ['Drawer']],
  ['an alert is open above a drawer', ['Drawer', 'Alert'], ['Alert']],
])('lets TalkBack reach only what lies on top when %s', (_, open, reachable) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const app = (open: string[]) => (
    <>
      <Coverable>
        <Text>Page</Text>
        <Layer name="Notice" isOpen />
      </Coverable>
      <Layer name="Drawer" isOpen={open.includes('Drawer')} />
      <Layer name="Alert" isOpen={open.includes('Alert')} />
    </>
  )
  const { rerender } = render(app([]))
  for (const count of open.keys()) rerender(app(open.slice(0, count + 1)))
  expect(texts.filter((text) => !isHiddenByItself(text))).toEqual(reachable)
  rerender(app([]))
  expect(texts.filter((text) => !isHiddenByItself(text))).toEqual(['Page', 'Notice'])
})
