import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { setLinkRules } from '@/navigation/service/openLink'
import { renderApp } from '@/testing/renderApp'
import { WebView } from './WebView'

it.each([
  ['an iPhone tells', true],
  ['Android does not say', undefined],
])('opens links of a page in the app, where %s of the frame', (_, isTopFrame) => {
  const followed: string[] = []
  setLinkRules((link) => followed.push(link))
  renderApp(<WebView webviewTestId="page" source={{ html: '<a href="fernhall://basket">Basket</a>' }} />)
  const { onShouldStartLoadWithRequest: mayLoad } = screen.getByTestId('page', {
    includeHiddenElements: true,
  }).props
  expect(mayLoad({ url: 'fernhall://basket', isTopFrame })).toBe(false)
  expect(mayLoad({ url: 'https://www.fernhall.example/', isTopFrame })).toBe(true)
  expect(followed).toEqual(['fernhall://basket'])
})

it('offers another try for a page that could not be had', async () => {
  renderApp(<WebView webviewTestId="page" source={{ uri: 'https://www.fernhall.example/' }} />)
  const page = () => screen.getByTestId('page', { includeHiddenElements: true })
  fireEvent(page(), 'error', { nativeEvent: { url: '', loading: false, description: 'No network' } })
  await userEvent.press(await screen.findByText('Try again'))
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull())
  expect(page()).toBeOnTheScreen()
})
