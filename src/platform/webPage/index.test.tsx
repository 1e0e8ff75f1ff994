import { act, render, screen } from '@testing-library/react-native'
import { WebPage } from '.'
import { device } from '../device'

const { os } = device
afterEach(() => {
  device.os = os
})

const source = { uri: 'https://www.fernhall.example/' }

it('begins anew when the system has ended it', () => {
  render(<WebPage testID="page" source={source} />)
  const page = screen.getByTestId('page')
  act(() => {
    page.props.onContentProcessDidTerminate()
  })
  expect(screen.getByTestId('page')).not.toBe(page)
})

it('tells of a failure before the end of the page, also on Android', async () => {
  device.os = 'android'
  const told: string[] = []
  render(
    <WebPage
      testID="page"
      source={source}
      onError={() => told.push('failure')}
      onLoadEnd={() => told.push('end')}
    />,
  )
  const { onLoadEnd, onError } = screen.getByTestId('page').props
  await act(async () => {
    onLoadEnd()
    onError()
    onLoadEnd()
    await new Promise((resolve) => setTimeout(resolve, 100))
  })
  expect(told).toEqual(['failure', 'end'])
})
