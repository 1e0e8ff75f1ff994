import { act, render, screen } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { WebPage } from '.'
import { device } from '../device'

const { os } = device
afterEach(() => {
  device.os = os
})

const source = { uri: 'https://www.fernhall.example/' }

it('reloads a web page whose process the system has ended', () => {
  render(<WebPage testID="page" source={source} />)
  const page = screen.getByTestId('page')
  act(() => {
    page.props.onContentProcessDidTerminate()
  })
  expect(screen.getByTestId('page')).not.toBe(page)
})

it('reports a failure before the end of loading, also on Android', async () => {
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
  const { onLoadEnd, onError } = screen.UNSAFE_getByType(WebView).props
  await act(async () => {
    onLoadEnd()
    onError()
    onLoadEnd()
    await new Promise((resolve) => setTimeout(resolve, 100))
  })
  expect(told).toEqual(['failure', 'end'])
})

it('refuses an address without a host, which an iPhone would open as a file', () => {
  const onError = jest.fn()
  render(<WebPage testID="page" source={source} onError={onError} />)
  const { onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(WebView).props
  act(() => void mayLoad({ url: 'about:blank', isTopFrame: true }))
  expect(screen.getByTestId('page').props.newSource).toEqual(source)

  screen.rerender(<WebPage testID="page" source={{ uri: 'tel:0123' }} onError={onError} />)
  expect(screen.queryByTestId('page')).toBeNull()
  expect(onError).toHaveBeenCalledTimes(1)
})

it.each(['ios', 'android'] as const)(
  'loads another address only for the page itself, and lets frames show what it brings along: %s',
  (os) => {
    device.os = os
    const { Commands } = jest.requireMock('react-native-webview/src/RNCWebViewNativeComponent')
    const other = 'https://other.example/'
    const refuse = (_: unknown, load: (address: string) => void) => {
      load(other)
      return false
    }
    render(<WebPage testID="page" source={source} onShouldStartLoadWithRequest={refuse} />)
    const ask = (url: string, isTopFrame: boolean) => {
      let isAllowed
      const { onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(WebView).props
      act(() => void (isAllowed = mayLoad({ url, isTopFrame })))
      return isAllowed
    }
    const loaded = () => [
      screen.UNSAFE_getByType(WebView).props.source,
      ...Commands.injectJavaScript.mock.calls.map(([, script]: string[]) => script),
    ]
    expect([ask('intent:', false), ask('blob:x', false), ask('data:text/html,x', false)]).toEqual([
      false,
      true,
      true,
    ])
    expect(loaded()).toEqual([source])
    expect([ask('intent:', true), ask('data:text/html,x', true)]).toEqual([false, false])
    const script = `location.href = "${other}"; true`
    expect(loaded()).toEqual(os === 'ios' ? [{ uri: other }] : [source, script, script])
  },
)

it.each([
  ['a redirect, without the headers', [['other', true]], false],
  ["the page's form, as it is", [['formsubmit', true]], true],
  [
    "what a page's script opens once it has frames",
    [
      ['other', false],
      ['other', true],
    ],
    true,
  ],
] as const)("loads %s, while an iPhone's first page is still loading", (_, requests, isInPlace) => {
  device.os = 'ios'
  const own = { ...source, headers: { 'x-token': 'secret' } }
  render(<WebPage testID="page" source={own} />)
  const bank = 'https://bank.example/pay'
  let isAllowed
  for (const [navigationType, isTopFrame] of requests) {
    const { onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(WebView).props
    act(() => void (isAllowed = mayLoad({ url: bank, isTopFrame, navigationType })))
  }
  expect(isAllowed).toBe(isInPlace)
  expect(screen.UNSAFE_getByType(WebView).props.source).toEqual(isInPlace ? own : { uri: bank })
})
