/*
 * Tests the saved cards screen against a fake backend whose stored cards change as the mutations
 * arrive. The screen reads the list again after each change, so the tests mostly compare the
 * digits on screen with what the backend holds by then. Several cases separate a change that
 * failed from one that succeeded but whose answer was lost, since only the first may show an
 * error.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { goBack, navigate } from '@/navigation/service/navigationService'
import { paymentDropIn } from '@/platform/paymentDropIn'
import { tellOutcome } from '@/platform/paymentDropIn/listeners'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Cards } from './SavedCards'

/**
 * A GraphQL error without a code, so it does not say why the request failed.
 */
const refused = { body: { errors: [{ message: 'No' }] } }
const done = (field: string) => ({
  body: { data: { [field]: { __typename: 'StoredPaymentMethod', id: '1' } } },
})

/**
 * The last four digits double as id and cardId, so a test can name a card by the digits it sees.
 */
const card = (lastFour: string, preferred: boolean | null = null) => ({
  ...{ __typename: 'StoredPaymentMethod', id: lastFour, cardId: lastFour, lastFour, preferred },
  ...{ brand: 'visa', expiryMonth: '09', expiryYear: '2031', holderName: null, name: null, type: null },
  supportedShopperInteractions: null,
})
const methods = (...storedPaymentMethods: ReturnType<typeof card>[]) => ({
  body: {
    data: {
      paymentMethods: {
        ...{ __typename: 'PaymentMethods', clientKey: 'key', paymentMethods: [] },
        storedPaymentMethods,
      },
    },
  },
})

/**
 * Both reads use the same operation name; this variable is what tells the read of the cards from
 * the one for the payment sheet.
 */
const isList = ({ body }: Sent) =>
  (body as { variables: { includeSavedPaymentMethods: boolean } }).variables.includeSavedPaymentMethods

/** The screen asks once for the cards, and once for what the payment sheet offers. */
function open({
  list,
  sheet = () => methods(),
  ...answers
}: Answers & { list: () => object; sheet?: () => object }) {
  return renderApp(<Cards />, {
    shopper: aShopper(),
    answers: { GetPaymentMethods: (request) => (isList(request) ? list() : sheet()), ...answers },
  })
}

const buttons = (name: string) => screen.getAllByRole('button', { name })
/**
 * The index counts the buttons of that name from the top, not the cards. If there is no such
 * button nothing is pressed, and a later expectation fails instead.
 */
const press = async (name: string, index: number) => {
  const button = buttons(name)[index]
  if (button) await userEvent.press(button)
}

/**
 * Returns the digits in the order on screen, so one comparison covers both content and sorting.
 */
const shown = () =>
  screen.getAllByTestId('hidden-card-number-last-digits').map(({ props }) => props.children as string)

it('shows the preferred card first, and the list as it is after each change', async () => {
  let stored = [card('11'), card('22', true), card('33', false)]
  const { backend } = open({
    list: () => methods(...stored),
    RemoveCard: refused,
    PreferredCard: () => {
      stored = [card('11', true), card('22'), card('33')]
      return done('preferredCard')
    },
  })
  await waitFor(() => expect(shown()).toEqual(['22', '11', '33']))

  // The preferred card has no such button.
  expect(buttons('Set default payment card')).toHaveLength(2)
  // Card 22 is on top but has no such button, so index 0 belongs to card 11.
  await press('Set default payment card', 0)
  expect(await screen.findByText('Set card ending in 11 as your preferred payment method?')).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Yes'))
  await waitFor(() => expect(shown()).toEqual(['11', '22', '33']))

  // Every card can be removed, so index 2 is the third card on screen, 33.
  await press('Remove card', 2)
  await userEvent.press(screen.getByText('Yes'))
  expect(await screen.findByText('Failed to remove payment method')).toBeOnTheScreen()
  await waitFor(() => expect(screen.queryByTestId('card-details-busy')).not.toBeOnTheScreen())
  const lists = backend.sent.filter((request) => request.name === 'GetPaymentMethods' && isList(request))
  // One read on opening, one after the new preference and one after the refused removal.
  expect(lists).toHaveLength(3)
})

// The removal's refetch is held back until the second change has been sent. Its outdated list,
// with 11 still preferred, must not win over the later one.
it('ends with the last of two quick changes, though the list after the first comes late', async () => {
  let stored = [card('11', true), card('22'), card('33')]
  let reads = 0
  let answerLate = () => {}
  // A promise runs its executor at once, so answerLate is already the real resolver when the test
  // calls it.
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  const { backend } = open({
    list: () => {
      // Taken before any waiting, so the late answer holds the cards as they were when the request
      // came in. The second read is the one after the removal.
      const answer = methods(...stored)
      return ++reads === 2 ? late.then(() => answer) : answer
    },
    RemoveCard: () => {
      stored = stored.filter(({ cardId }) => cardId !== '22')
      return done('removeCard')
    },
    PreferredCard: () => {
      stored = stored.map((one) => ({ ...one, preferred: one.cardId === '33' }))
      return done('preferredCard')
    },
  })
  await screen.findByText('22')
  await press('Remove card', 1)
  await userEvent.press(screen.getByText('Yes'))
  // The screen still shows 11, 22 and 33 here, and the preferred 11 has no button. Index 1 is
  // therefore card 33.
  await press('Set default payment card', 1)
  await userEvent.press(screen.getByText('Yes'))
  await waitFor(() => expect(backend.sentTo('PreferredCard')).toHaveLength(1))
  await act(async () => answerLate())
  await waitFor(() => expect(screen.queryByTestId('card-details-busy')).not.toBeOnTheScreen())
  expect(shown()).toEqual(['33', '11'])
})

it('shows no error if a card was removed or added and only the answer was lost', async () => {
  let stored = [card('11'), card('22')]
  open({
    list: () => methods(...stored),
    RemoveCard: () => {
      // The card is gone although the answer is an error, which is how a lost answer looks to the
      // app.
      stored = [card('11')]
      return refused
    },
  })
  await screen.findByText('22')
  await press('Remove card', 1)
  await userEvent.press(screen.getByText('Yes'))
  await waitFor(() => expect(shown()).toEqual(['11']))

  // The native sheet is replaced, so the test itself reports how it ended through tellOutcome.
  const show = jest.spyOn(paymentDropIn, 'show').mockImplementation(() => undefined)
  await userEvent.press(screen.getByRole('button', { name: 'Add card' }))
  await waitFor(() => expect(show).toHaveBeenCalled())
  // The list grows from one card to two, which proves the addition despite the failure reported
  // next.
  stored = [card('11'), card('33')]
  act(() => tellOutcome('FAIL', { message: 'No answer' }))
  await waitFor(() => expect(shown()).toEqual(['11', '33']))
  expect(screen.queryByText(/^Failed to/)).toBeNull()
})

const failedWith = (code: string) => ({ body: { errors: [{ message: 'No', extensions: { code } }] } })
/**
 * An answer without errors but also without a result.
 */
const nothing = { body: { data: { removeCard: null } } }

// The two flags say whether the cards can be read after the attempt, and whether a notice is due.
// A refusal is certain even without a list; a timeout without a list is not, so the page then just
// offers another try.
it.each([
  ['the answer is null, and the card is still there', nothing, true, true],
  ['the backend refuses', failedWith('FORBIDDEN'), false, true],
  ['the gateway times out, and the cards cannot be read', failedWith('GATEWAY_TIMEOUT'), false, false],
])('reports a failed removal only if that is certain: %s', async (_, answer, isListRead, hasFailed) => {
  let list: object = methods(card('11'))
  open({
    list: () => list,
    RemoveCard: () => {
      // Switched when the removal arrives, so the first read succeeds and the one after it fails.
      if (!isListRead) list = refused
      return answer
    },
  })
  await screen.findByText('11')
  await press('Remove card', 0)
  await userEvent.press(screen.getByText('Yes'))
  await waitFor(() => expect(screen.queryByTestId('card-details-busy')).not.toBeOnTheScreen())
  expect(await screen.findByText(isListRead ? '11' : 'Try again')).toBeOnTheScreen()
  expect(screen.queryAllByText('Failed to remove payment method')).toHaveLength(hasFailed ? 1 : 0)
})

// With the page gone there is no retry button to fall back on, so the cards have to be read once
// more to decide whether a notice is due.
it.each([
  ['is silent if the card is gone', [card('22')], 0],
  ['says that the card is still there', [card('11'), card('22')], 1],
])('%s after a lost answer, although the shopper has left the page', async (_, left, notices) => {
  let loseAnswer = () => {}
  const lost = new Promise<never>((_, reject) => (loseAnswer = () => reject(new Error('The line is cut'))))
  let stored = [card('11'), card('22')]
  const { backend } = renderApp(stackOf({ Home: null, 'Account:SavedCards': Cards }), {
    shopper: aShopper(),
    answers: {
      GetPaymentMethods: (request) => (isList(request) ? methods(...stored) : methods()),
      RemoveCard: () => lost,
    },
  })
  act(() => navigate('Account:SavedCards'))
  await screen.findByText('11')
  await press('Remove card', 0)
  await userEvent.press(screen.getByText('Yes'))
  act(() => goBack())
  // The removal must still be pending when the page disappears; the answer is lost only after
  // this.
  await waitFor(() => expect(screen.queryByText('11')).toBeNull())
  stored = left
  const reads = backend.sentTo('GetPaymentMethods').length
  await act(async () => loseAnswer())
  // Exactly one more read is expected once the answer is lost.
  await waitFor(() => expect(backend.sentTo('GetPaymentMethods')).toHaveLength(reads + 1))
  // Gives a notice time to appear. Without the pause, the case that expects none could pass too
  // early.
  await act(() => new Promise((later) => setTimeout(later, 50)))
  expect(screen.queryAllByText('Failed to remove payment method')).toHaveLength(notices)
})

it('closes its confirmation question together with the screen', async () => {
  const { rerender } = open({ list: () => methods(card('11')) })
  await screen.findByText('11')
  await press('Remove card', 0)
  expect(screen.getByText('Remove card ending in 11 from your account?')).toBeOnTheScreen()
  // Rendering nothing unmounts the screen, while the question is still open.
  rerender(<></>)
  await waitFor(() =>
    expect(screen.queryByText('Remove card ending in 11 from your account?')).not.toBeOnTheScreen(),
  )
})

it('offers another try after a failure or an empty answer instead of showing no cards', async () => {
  let list: object = refused
  open({ list: () => list })
  // The first round follows a refusal and gets an empty answer, the second follows that empty
  // answer and gets the card. Each round thus has to find the retry button again.
  for (const next of [{ body: { data: { paymentMethods: null } } }, methods(card('11'))]) {
    const retry = await screen.findByText('Try again')
    list = next
    await userEvent.press(retry)
  }
  expect(await screen.findByText('11')).toBeOnTheScreen()
})

it('can add a card after the payment sheet failed to load, and then shows the card', async () => {
  const show = jest.spyOn(paymentDropIn, 'show').mockImplementation(() => undefined)
  let stored = [card('11')]
  // The sheet's methods are refused at first while the cards load normally, so the list appears
  // and only adding fails.
  let sheet: object = refused
  open({ list: () => methods(...stored), sheet: () => sheet })
  await screen.findByText('11')
  const add = () => userEvent.press(screen.getByRole('button', { name: 'Add card' }))

  await add()
  expect(await screen.findByText('Failed to add new payment method')).toBeOnTheScreen()
  expect(show).not.toHaveBeenCalled()

  // The second press must ask the backend again, as the first attempt left no methods to use.
  sheet = methods()
  await add()
  await waitFor(() =>
    expect(show).toHaveBeenCalledWith(
      expect.anything(),
      expect.objectContaining({ checkoutId: '', amount: '0', allowSavedCards: false }),
    ),
  )
  // The new card is put in the backend before the outcome is told, because the success handler
  // reads the list right away.
  stored = [card('11'), card('22')]
  act(() => tellOutcome('SUCCESS', { transactionId: 't', paymentReference: 'r', paymentDetails: {} }))
  expect(await screen.findByText('22')).toBeOnTheScreen()
})
