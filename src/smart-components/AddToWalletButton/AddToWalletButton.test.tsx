/*
 * Follows a press on the wallet button up to the phone's wallet, against a fake backend that
 * supplies the card and an answer chosen by each test. The success case runs for both systems, and
 * the failure cases check the notice as well as the logged reason.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { device } from '@/platform/device'
import { PassKitManager, WalletManager } from '@/platform/wallet'
import type { Answers } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { AddToWalletButton } from './AddToWalletButton'

const path = '/api/rest/wallet/ocl'
const press = () => fireEvent.press(screen.getByTestId('add-to-wallet-button-touchable'))

/**
 * Returns a function that lists the pass requests sent so far. The default last name contains `&`
 * and `#`, which would break up the query if they were not encoded.
 */
const open = async (answer: Answers[string], shopper = aShopper({ lastName: 'Fish & Chips #1' })) => {
  const { backend } = renderApp(<AddToWalletButton />, {
    shopper,
    answers: {
      [path]: answer,
      GetUserOCLCards: { body: { data: { oclCards: [{ __typename: 'OclCard', cardNumber: '630' }] } } },
      GetUserOclPoints: { body: { data: { oclPoints: null } } },
    },
  })
  // The button ignores presses until the card is known, so this waits for the two opening requests
  // and then gives their answers a moment to arrive.
  await waitFor(() => expect(backend.sent).toHaveLength(2))
  await new Promise((resolve) => setTimeout(resolve, 50))
  return () => backend.sentTo(path)
}

const { os } = device
// The tests overwrite `device.os`, so the initial value is put back after each one.
afterEach(() => void (device.os = os))

it.each(['ios', 'android'] as const)(
  'hands the pass of the card to the wallet of %s, once',
  async (system) => {
    device.os = system
    const saved = [
      jest.spyOn(PassKitManager, 'addPass').mockResolvedValue(),
      jest.spyOn(WalletManager, 'saveToWallet').mockResolvedValue(),
    ]
    const sent = await open({ body: { pass: 'a pass' } })
    press()
    // This press comes while the first one is still being handled and must not cause a second
    // request.
    press()
    // The calls of both wallets are joined into one list, so a call to the wrong wallet or a
    // second call fails here.
    await waitFor(() => expect(saved.flatMap(({ mock }) => mock.calls)).toEqual([['a pass']]))
    expect(saved[system === 'ios' ? 0 : 1]).toHaveBeenCalled()
    expect(sent().map(({ url }) => [...new URL(url).searchParams])).toEqual([
      [
        ['name', 'Ann Fish & Chips #1'],
        ['cardNumber', '630'],
      ],
    ])
  },
)

// The last case accepts any reason, because its pass gets through `getPassRequest` and is refused
// only later.
it.each([
  ['a refusal', { status: 404 }, 'Failed to generate pass for user Ann'],
  ['an answer without a pass', { body: {} }, 'Failed to generate pass for user Ann'],
  ['an invalid pass', { body: { pass: 'no file' } }, ''],
])('says that it failed after %s', async (_, answer, reason) => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue()
  // Without a last name the request carries just `Ann`, with no trailing space.
  await open(answer, aShopper({ lastName: null }))
  press()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  expect(log).toHaveBeenCalledWith(
    expect.stringContaining(`Failed to add OCL pass to the wallet: ${reason}`),
    expect.anything(),
  )
})
