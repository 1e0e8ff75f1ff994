/*
 * Runs `DeliveryOptions` with a fake clock and backend to see when it asks for the options again
 * and what stays chosen afterwards. `open` renders it with a first answer and returns the tools
 * for the rest. A test replaces `answer.options`, moves the time with `pass` or `returnAfter`, and
 * then counts requests or submits the form. The new answer has to be in place before the time
 * moves, as the request is sent on the way.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { BasketRecordContext, type BasketRecord, type NativeBasket } from '@/basket/basketState'
import type { FormHandle } from '@/forms/formHandle'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import type { DeliveryDay, DeliveryOptionsFormValues } from './choice'
import { DeliveryOptions } from './DeliveryOptions'

// This is nine o'clock in the evening of a Wednesday.
const evening = new Date('2027-03-03T21:00Z')
/**
 * Months count from 0 in `Date.UTC`, so 2 is March. `at(1, 18)` is 18:00 on 4 March, the day after
 * `evening`.
 */
const at = (days: number, hours: number) => new Date(Date.UTC(2027, 2, 3 + days, hours)).toISOString()

beforeEach(() => jest.useFakeTimers({ now: evening }))
afterEach(() => jest.useRealTimers())

/**
 * An option with days has no `optionId` of its own, because each day brings one. Otherwise it
 * contains the delivery time, so the same option gets another `optionId` once its delivery moves.
 */
const anOption = (id: string, cutoff: string | null, to: string, days: string[] = []) => ({
  __typename: 'DeliveryOption',
  ...{ id, optionId: days.length ? '' : `${id} ${to}`, label: id, description: null, freeForStaff: false },
  ...{ price: null, isSelected: false, cutoff, timeWindow: { __typename: 'TimeWindow', from: to, to } },
  subOptions: days.map((from) => ({
    ...{ __typename: 'DeliverySubOption', id: from, optionId: `on ${from}`, cutoff: null, price: null },
    timeWindow: { __typename: 'TimeWindow', from, to: from },
  })),
})

const record: BasketRecord = {
  basket: aBasket({ total: 20 }) as unknown as NativeBasket,
  ...{ isComplete: true, isLoading: false, isReading: false, hasFailed: false },
  readAgain: async () => undefined,
}

/**
 * The spy has to be in place before rendering to catch the listeners. Clearing it drops those of
 * earlier tests, which `tell` would otherwise call too.
 */
async function open(first: object[]) {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear()
  // The backend reads `answer.options` at each request, so an assignment changes the next reply.
  const answer = { options: first }
  let form: FormHandle<DeliveryOptionsFormValues> | null = null
  const save = jest.fn()
  const { backend } = renderApp(
    <BasketRecordContext value={record}>
      <DeliveryOptions checkoutId="7" formRef={(handle) => void (form = handle)} onSubmit={save} />
    </BasketRecordContext>,
    { answers: { GetDeliveryOptions: () => ({ body: { data: { deliveryOptions: answer.options } } }) } },
  )
  // Takes minutes. The 0.01 used below is 600 milliseconds, enough for a reply to arrive.
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
  await pass(0.01)
  return {
    answer,
    pass,
    sent: () => backend.sentTo('GetDeliveryOptions').length,
    /** Phones stop an app's timers while it is in the background. */
    async returnAfter(hours: number) {
      const tell = (state: 'background' | 'active') =>
        listen.mock.calls.forEach(([, change]) => change(state))
      act(() => tell('background'))
      // This moves the clock without firing timers, unlike `pass`.
      jest.setSystemTime(Date.now() + hours * 3_600_000)
      act(() => tell('active'))
      await pass(0.01)
    },
    /** The starts of the days that were saved. */
    days: () => save.mock.calls.map(([, day]) => (day as DeliveryDay | undefined)?.timeWindow?.from),
    // Returns the values of the latest save. If the rules refuse this attempt, that is an earlier
    // save, or undefined if there was none.
    async confirm() {
      await act(async () => form?.submitForm())
      return save.mock.calls.at(-1)?.[0] as DeliveryOptionsFormValues | undefined
    },
  }
}
const times = () => screen.getAllByTestId('delivery-option-cuttoff-label').map((text) => text.props.children)

// The clock starts at 21:00 and the option closes at 22:00. After 58 minutes there is still one
// request, and after 3 more it is 22:01 and there are two. Another 120 minutes lead past midnight,
// so the same cutoff on 4 March turns from tomorrow into today.
it('follows the clock while it stays open, and asks again once it is too late for an option', async () => {
  const { answer, pass, sent } = await open([anOption('express', at(0, 22), at(1, 18))])
  expect(times()).toEqual(['Order before today, 22:00', 'Delivers tomorrow'])
  answer.options = [anOption('express', at(1, 22), at(2, 18))]
  await pass(58)
  expect(sent()).toBe(1)
  await pass(3)
  expect(times()).toEqual(['Order before tomorrow, 22:00', 'Delivers on or before Friday 5 March'])
  expect(sent()).toBe(2)
  // Prices may change as well, so an hour later it asks once more.
  await pass(120)
  expect(times()).toEqual(['Order before today, 22:00', 'Delivers tomorrow'])
  expect(sent()).toBe(3)
})

it.each([
  ['keeps an option that is still offered', [anOption('post', null, at(3, 18))], `post ${at(3, 18)}`],
  ['does not keep an option that is gone', [anOption('express', null, at(3, 18))], undefined],
  [
    'does not keep an option whose day has to be chosen now',
    [anOption('post', null, at(3, 18), [at(4, 8)])],
    undefined,
  ],
])('asks again when the shopper is back after a night, and %s', async (_, next, subOption) => {
  // Delivery moves from `at(1, 18)` to `at(3, 18)`, so a kept choice must take over the new
  // `optionId`. Half an hour away causes no request, ten hours cause one.
  const { answer, returnAfter, sent, confirm } = await open([anOption('post', null, at(1, 18))])
  await userEvent.press(screen.getByTestId('delivery-option-post'))
  await returnAfter(0.5)
  expect(sent()).toBe(1)
  answer.options = next
  await returnAfter(10)
  expect(sent()).toBe(2)
  expect((await confirm())?.subOption).toBe(subOption)
  expect(Boolean(screen.queryByText('Please choose an option'))).toBe(!subOption)
})

it.each([
  ['keeps the day', [1, 2], at(2, 8)],
  ['asks for another day if that one is gone', [3, 4], undefined],
])('%s that was pressed before midnight, although the days are counted from today', async (_, next, day) => {
  const counted = (ahead: number[]) => {
    const option = anOption(
      'on a day',
      null,
      at(9, 18),
      ahead.map((days) => at(days, 8)),
    )
    // These ids name a position and not a date. At first 'in 0 days' is `at(2, 8)`. With `[1, 2]`
    // that day becomes 'in 1 days', and 'in 0 days' now means the day before, so keeping the id
    // would save the wrong day.
    const subOptions = option.subOptions.map((one, i) => ({ ...one, id: `${i}`, optionId: `in ${i} days` }))
    return [{ ...option, subOptions }]
  }
  const { answer, returnAfter, confirm, days } = await open(counted([2, 3]))
  await userEvent.press(screen.getByTestId('delivery-option-on a day'))
  await userEvent.press(screen.getAllByTestId('delivery-suboption-touchable')[0] as never)
  await confirm()
  expect(days()).toEqual([at(2, 8)])
  answer.options = counted(next)
  await returnAfter(10)
  await confirm()
  // If the day is gone the second attempt saves nothing, and only the first entry remains.
  expect(days()).toEqual(day ? [at(2, 8), day] : [at(2, 8)])
})
