import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Dimensions, ScrollView } from 'react-native'
import { windowSize } from '@/platform/size'
import { renderApp } from '@/testing/renderApp'
import { Tabs } from './Tabs'

const pager = () => screen.getByTestId('0-content', { includeHiddenElements: true })
const settle = (page: number) =>
  fireEvent(pager(), 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: Math.abs(page * windowSize().width - 0.4) } },
  })

it('reports each change of tab once, by press or swipe, also back to the previous tab', async () => {
  const change = jest.fn()
  renderApp(
    <Tabs onChangeTab={change}>
      {['Active', 'Used', 'Expired'].map((name, i) => (
        <Tabs.Item key={name} value={name} tabItemTestId={`${i}`} />
      ))}
    </Tabs>,
  )
  const press = (name: string) => userEvent.press(screen.getByRole('tab', { name }))

  await press('Used')
  settle(1)
  expect(change.mock.calls).toEqual([[1]])

  fireEvent(pager(), 'scrollBeginDrag')
  settle(0)
  expect(change.mock.calls).toEqual([[1], [0]])
  expect(screen.getByRole('tab', { name: 'Active' })).toBeSelected()

  await press('Expired')
  await press('Used')
  settle(2) // The first movement ends late.
  settle(1)
  expect(change.mock.calls.slice(2)).toEqual([[2], [1]])
})

it('stays on its page when the phone is rotated', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo')
  renderApp(
    <Tabs>
      <Tabs.Item value="Active" tabItemTestId="0" />
      <Tabs.Item value="Used" tabItemTestId="1" />
    </Tabs>,
  )
  await userEvent.press(screen.getByRole('tab', { name: 'Used' }))
  const window = { width: 844, height: 390, scale: 1, fontScale: 1 }
  act(() => Dimensions.set({ window }))
  // Android would scroll before it lays out the wider pages.
  expect(scrollTo).not.toHaveBeenCalledWith({ x: 844, animated: false })
  await waitFor(() => expect(scrollTo).toHaveBeenLastCalledWith({ x: 844, animated: false }))
})
