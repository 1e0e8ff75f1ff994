/*
 * Runs the account deletion screen in the rendered app against a fake backend whose answers each
 * case sets. Every case goes through `confirm`, which stores a shopper, renders the page and
 * presses its way past the confirmation; the case then looks at the success alert or the calls of
 * the spied system alert. Signing out and refreshing the session are mocks, so a case decides
 * whether the stored user survives the refresh, and that is what separates a deleted account from
 * a kept or an unknown one.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { eventBus } from '@/events/eventBus'
import * as platform from '@/platform/systemAlert'
import type { Answers } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { AuthenticationContext, useAuthentication } from '@/utils/authentication'
import { resetUserData, setUserData } from '@/utils/storedUser'
import { Delete } from './Delete'

const prompt = (title: string) => ({ __typename: 'Prompt', title, description: `${title}.` })
/**
 * `confirmPrompt.cta` is null, so the alert's button gets its fallback label. `askAndConfirm`
 * therefore finds that button by test id, and only the page's button by its text.
 */
const texts = {
  ...{ __typename: 'DeleteLocale', description: 'All is lost', cta: 'Delete it' },
  confirmPrompt: { ...prompt('Sure?'), cta: null },
  successPrompt: prompt('Gone'),
  failPrompt: prompt('Not gone'),
}
const locale = { __typename: 'Locale', account: { __typename: 'AccountLocale', delete: texts } }
/**
 * With null as the id the request itself succeeds, but `sendDeletion` rejects, because nothing
 * confirms the deletion.
 */
const deleted = (ochId: string | null) => ({
  body: { data: { deleteAccount: { __typename: 'DeletedAccount', ochId } } },
})

let systemAlert: jest.SpiedFunction<typeof platform.systemAlert>
const logout = jest.fn()
const refreshAuth = jest.fn()

/**
 * Replaces only the two functions and keeps the real `user`, whose id `DeleteScreen` compares with
 * the stored user. The context is outside `AlertProvider`, so the content of alerts gets the mocks
 * too.
 */
function Page() {
  const authentication = useAuthentication()
  return (
    <AuthenticationContext value={{ ...authentication, logout, refreshAuth }}>
      <AlertProvider>
        <Delete />
      </AlertProvider>
    </AuthenticationContext>
  )
}

async function askAndConfirm() {
  await userEvent.press(await screen.findByText('Delete it'))
  await userEvent.press(screen.getByTestId('delete-account-prompt-action'))
}

/**
 * Returns a function instead of a number, because the count is of use only once the outcome is on
 * the screen.
 */
async function confirm(deleteAccount: Answers[string], more?: Answers) {
  const shopper = aShopper()
  setUserData(shopper)
  const { backend } = renderApp(<Page />, {
    shopper,
    answers: { GetAccountDeleteLocale: { body: { data: { locale } } }, deleteAccount, ...more },
  })
  await askAndConfirm()
  return () => backend.sentTo('deleteAccount').length
}

beforeEach(() => {
  systemAlert = jest.spyOn(platform, 'systemAlert').mockImplementation(() => undefined)
  // By default the refresh leaves the stored user alone, so the session goes on. It has to return
  // a promise, as `useLostDeletion` calls `catch` on the result.
  refreshAuth.mockResolvedValue(undefined)
})

it('offers only "Sign out" after the deletion, also if the first sign-out fails', async () => {
  logout.mockRejectedValueOnce(new Error('No network')).mockResolvedValue(undefined)
  const sent = await confirm(deleted('och-1'))
  expect(await screen.findByText('Gone')).toBeOnTheScreen()
  expect(screen.queryByText('Cancel')).toBeNull()

  await userEvent.press(screen.getByText('Sign out'))
  // The message is outside the alert, which hides everything else from screen readers.
  expect(await screen.findByText('Something went wrong', { includeHiddenElements: true })).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Sign out'))
  await waitFor(() => expect(screen.queryByText('Gone')).not.toBeOnTheScreen())
  // Pressing "Sign out" twice must not send the deletion a second time.
  expect(sent()).toBe(1)
})

const failedWith = (code: number | string, message: string) => ({
  body: { errors: [{ message, extensions: { code } }] },
})
/**
 * With this answer the look-up finds the account, which turns an unconfirmed deletion into "kept".
 */
const seen = { GetUserData: { body: { data: { userData: { __typename: 'UserData', ...aShopper() } } } } }
const unclear = 'Something went wrong'

// Each row holds the answer to the deletion, further answers, and the title and message expected
// in the system alert. With 409 the title is "Not gone" from the prompt, but the backend's message
// replaces the prompt's "Not gone.". An answer without an id has no such message, so there the
// prompt's description is used.
it.each([
  [
    'the backend refuses the deletion',
    failedWith(409, 'An order is on its way'),
    seen,
    ['Not gone', 'An order is on its way'],
  ],
  [
    'the account was not found, because it has been deleted on another phone',
    { ...failedWith(404, 'The account was not found.'), headers: { 'x-fhx-app-auth': 'still-known' } },
    {},
    [unclear, 'The account was not found.'],
  ],
  [
    'the answer names no account, and the account still exists',
    deleted(null),
    seen,
    ['Not gone', 'Not gone.'],
  ],
  [
    'the answer is null and the outcome unknown',
    { body: { data: { deleteAccount: null } } },
    {},
    [unclear, undefined],
  ],
  [
    'the gateway times out and the outcome is unknown',
    failedWith('GATEWAY_TIMEOUT', 'Too late'),
    {},
    [unclear, 'Too late'],
  ],
  ['the connection fails and the outcome is unknown', { status: 503 }, {}, [unclear, undefined]],
])('shows the right error if %s', async (_, answer, more, told) => {
  const sent = await confirm(answer, more)
  // Comparing the whole list of calls also proves that the shopper is told only once.
  await waitFor(() => expect(systemAlert.mock.calls).toEqual([told]))
  await waitFor(() => expect(screen.queryByText('Sure?')).not.toBeOnTheScreen())
  expect(sent()).toBe(1)
})

it('reports the deletion if the answer confirms it but also holds an error', async () => {
  await confirm({ body: { ...deleted('och-1').body, errors: [{ message: 'Late' }] } })
  expect(await screen.findByText('Gone')).toBeOnTheScreen()
})

it('tells the next shopper nothing of the deletion', async () => {
  // The real `resolve` is stored when the request arrives, so the case can change the stored user
  // while the deletion is pending.
  let answer: (value: object) => void = () => undefined
  await confirm(() => new Promise((resolve) => (answer = resolve)))
  setUserData(aShopper({ id: 'user-2' }))
  await act(async () => answer(deleted('och-1')))
  // The button is enabled again only when the deletion has been dealt with. Without this wait, the
  // two checks below would pass before anything could have gone wrong.
  await waitFor(() => expect(screen.getByTestId('delete-account-button')).toBeEnabled())
  expect(screen.queryByText('Gone')).toBeNull()
  expect(systemAlert).not.toHaveBeenCalled()
})

it.each(['the deletion', 'the look-up'])(
  'does not take a sign-out during %s for a deletion',
  async (when) => {
    // A deliberate sign-out clears the user and also emits the event. During the deletion, the
    // hook notices the empty store when it starts; during the look-up, it notices the event.
    const leave = () => {
      resetUserData()
      eventBus.emit('signedOut')
    }
    if (when === 'the look-up') refreshAuth.mockImplementation(async () => leave())
    await confirm(() => {
      if (when === 'the deletion') leave()
      return { status: 503 }
    })
    await waitFor(() => expect(systemAlert.mock.calls).toEqual([[unclear, undefined]]))
    expect(screen.queryByText('Gone')).toBeNull()
  },
)

// The user disappears here without a "signedOut" event. Together with the lost answer, that counts
// as a deletion.
it('reports the deletion if only its answer was lost', async () => {
  // The backend does not know the shopper any more.
  refreshAuth.mockImplementation(async () => resetUserData())
  await confirm({ status: 503 })
  expect(await screen.findByText('Gone')).toBeOnTheScreen()
  expect(systemAlert).not.toHaveBeenCalled()
})

// The user disappears as above, but the request was refused and not lost, so no attempt is
// remembered and the account counts as kept.
it('does not report a deletion if only the session has ended', async () => {
  refreshAuth.mockImplementation(async () => resetUserData())
  await confirm({ body: { errors: [{ message: 'Not authorised' }] } })
  await waitFor(() => expect(systemAlert).toHaveBeenCalledWith('Not gone', 'Not authorised'))
  expect(screen.queryByText('Gone')).toBeNull()
})

it.each([
  [
    'reports no deletion if the account was still found',
    { body: { data: { userData: { __typename: 'UserData', ...aShopper() } } } },
    false,
  ],
  [
    'reports a deletion if the account could not be read',
    { body: { errors: [{ message: 'Try later' }] } },
    true,
  ],
])('when the session ends after a lost answer, %s', async (_, seen, isGone) => {
  // One answer for each attempt: the first is lost, the second is refused because the session has
  // ended.
  const answers = [{ status: 503 }, { body: { errors: [{ message: 'Not authorised' }] } }]
  const GetUserData = jest.fn(() => seen)
  await confirm(() => answers.shift() ?? {}, { GetUserData })
  // The first attempt has to finish its look-up and close its alert, since the second one depends
  // on whether the lost attempt is still remembered.
  await waitFor(() => expect(GetUserData).toHaveBeenCalled())
  await waitFor(() => expect(screen.queryByText('Sure?')).not.toBeOnTheScreen())

  refreshAuth.mockImplementation(async () => resetUserData())
  await askAndConfirm()
  // If the account was seen, the lost attempt is forgotten and both attempts end in a system
  // alert: false and 2. Otherwise the second attempt reports the deletion, and only the first
  // one's alert was shown: true and 1.
  await waitFor(() =>
    expect([Boolean(screen.queryByText('Gone')), systemAlert.mock.calls.length]).toEqual([
      isGone,
      isGone ? 1 : 2,
    ]),
  )
})
