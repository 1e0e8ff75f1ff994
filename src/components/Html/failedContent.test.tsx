/*
 * Follows one text through a failed load of the formatter and then a successful one.
 */
import { screen, waitFor } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Html } from './Html'

// Once the formatter has loaded, it stays. So no other test shares this file.
let mockIsOffline = true
// Jest moves this call above the imports and lets its factory use only outer variables whose names
// start with "mock". A factory that throws leaves no module behind, so the next load runs it
// again.
jest.mock('./HtmlContent', () => {
  if (mockIsOffline) throw new Error('The script did not load')
  return jest.requireActual<object>('./HtmlContent')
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
  // The link is a text of its own only when formatted; the plain version has the whole sentence in
  // one.
  expect(await screen.findByText('our guide')).toBeOnTheScreen()
})
