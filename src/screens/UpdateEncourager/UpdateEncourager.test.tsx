/*
 * Checks UpdateEncourager through a failed request with a retry, and with content that lacks a
 * link. Answers are faked per query name, and the link opener is replaced by a spy.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { UpdateEncourager } from './UpdateEncourager'

const answer = (cmsAppUpdateEncourager: object | null) => ({ body: { data: { cmsAppUpdateEncourager } } })
const shop = 'https://apps.example/fernhall'

it('shows its text after another try, and opens the app store', async () => {
  // The spy keeps the test from opening a real link and records the address it was given.
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  let isDown = true
  renderApp(<UpdateEncourager />, {
    answers: {
      // Evaluated at each request: the first gets status 400, and the one after the press gets the
      // content.
      GetUpdateEncouragerContent: () =>
        isDown ? { status: 400 } : answer({ title: 'New!', content: '<p>Much better</p>', link: shop }),
    },
  })
  const retry = await screen.findByRole('button', { name: 'Tap to try again' })
  isDown = false
  await userEvent.press(retry)
  await screen.findByText('New!')
  await screen.findByText('Much better')
  await userEvent.press(screen.getByTestId('update-encourager-update-button'))
  expect(open).toHaveBeenCalledWith(shop)
})

it.each([{ title: '', content: '<p>Much better</p>', link: '' }, null])(
  'disables its button and hides its title if the content is %j',
  async (content) => {
    renderApp(<UpdateEncourager />, { answers: { GetUpdateEncouragerContent: answer(content) } })
    // This is the iOS label. The Android one starts with "Open the play store" and would not
    // match.
    expect(await screen.findByRole('button', { name: /^Open the app store/ })).toBeDisabled()
    expect(screen.queryByTestId('update-encourager-title-label')).toBeNull()
  },
)
