/*
 * Checks when a page asks for its answer again and what it shows meanwhile. `open` renders the
 * page and returns the controls. `answer.next` is what the backend says to the next request, so it
 * is set before `returnAfter`, which moves the clock and brings the app back. The tests then look
 * at the texts shown and the number of requests.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { AppState, Text } from 'react-native'
import { goBack, push } from '@/navigation/service/navigationService'
import { stackOf } from '@/testing/stackOf'
import { renderApp } from '@/testing/renderApp'
import { aShopper } from '@/testing/records'
import { useAuthentication } from '@/utils/authentication'
import { HOUR } from '@/utils/freshness'
import {
  GetProsAndConsDocument,
  useGetProsAndConsQuery,
  type GetProsAndConsQuery,
} from './documents/GetProsAndCons.generated'
import { forgetShopper, graphqlClient } from './graphqlClient'

type Answer = { status?: number; body?: object }

const praise = (feature: string): Answer => ({
  body: {
    data: {
      prosAndCons: {
        __typename: 'ProsAndCons',
        pros: [{ __typename: 'Feature', feature, reviews: [], mentions: 1 }],
        cons: [],
      },
    },
  },
})
const refused: Answer = { status: 400 }

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))

let listen: jest.SpyInstance<unknown, [string, (state: string) => void]>
let time: number
beforeEach(() => {
  // The spy records the listeners that the app adds, so that `returnAfter` can call them. Clearing
  // it leaves out those of earlier tests.
  listen = jest.spyOn(AppState, 'addEventListener').mockClear() as never
  time = Date.now()
  // The clock stands still unless `returnAfter` moves it, while timers keep running in real time.
  jest.spyOn(Date, 'now').mockImplementation(() => time)
})

/** Opens a page that shows what is liked about a product, and writes down all that it has shown. */
function open(fetchPolicy: 'cache-first' | 'no-cache', first: Answer) {
  const answer: { next: Answer | Promise<Answer> } = { next: first }
  const shown: string[] = []
  function Home() {
    const skip = !useAuthentication().user
    const { data, loading, error, refetch } = useGetProsAndConsQuery({
      variables: { productId: '1' },
      fetchPolicy,
      skip,
    })
    const text = loading ? 'loading' : error ? 'failed' : (data?.prosAndCons?.pros?.[0]?.feature ?? 'nothing')
    // Only changes of the text are noted, so a loader that appeared during a renewal would show up
    // as a second 'loading'.
    if (shown.at(-1) !== text) shown.push(text)
    return <Text onPress={() => void refetch()}>{text}</Text>
  }
  const { backend, changeShopper } = renderApp(stackOf({ Home, Reviews: null }), {
    shopper: aShopper(),
    answers: { GetProsAndCons: () => answer.next },
  })
  return {
    answer,
    shown,
    changeShopper,
    asked: () => backend.sentTo('GetProsAndCons').length,
    async returnAfter(hours: number) {
      const tell = (state: string) => act(() => listen.mock.calls.forEach(([, change]) => change(state)))
      tell('background')
      // The clock moves while the app is in the background, so the check on return sees the new
      // age.
      time += hours * HOUR
      tell('active')
      await settle()
    },
  }
}

describe.each(['cache-first', 'no-cache'] as const)('With the policy "%s"', (policy) => {
  // The limit is an hour. At 0.9 hours nothing is asked; at 72.9 the request is refused and
  // 'Smell' stays; at 73 the third request brings 'Colour', which is only 0.1 hours old on the
  // last return and is kept.
  it('replaces what is out of date when the shopper returns, without a loader and without losing it', async () => {
    const { answer, shown, asked, returnAfter } = open(policy, praise('Smell'))
    await screen.findByText('Smell')
    answer.next = praise('Colour')
    await returnAfter(0.9)
    expect(asked()).toBe(1)
    answer.next = refused
    await returnAfter(72)
    expect(asked()).toBe(2)
    answer.next = praise('Colour')
    await returnAfter(0.1)
    await returnAfter(0.1)
    expect(asked()).toBe(3)
    expect(shown).toEqual(['loading', 'Smell', 'Colour'])
  })

  it('shows the first answer again when a refetch brings it back', async () => {
    const { answer, returnAfter } = open(policy, praise('Smell'))
    await screen.findByText('Smell')
    answer.next = praise('Colour')
    await returnAfter(72)
    // Under 'no-cache' the refetched 'Smell' can be the very object that 'Colour' replaced, so the
    // replacement must be dropped for it to show.
    answer.next = praise('Smell')
    await userEvent.press(screen.getByText('Colour'))
    expect(await screen.findByText('Smell')).toBeOnTheScreen()
  })

  it('asks again after a failure when the shopper returns', async () => {
    const { answer, shown, asked, returnAfter } = open(policy, refused)
    await screen.findByText('failed')
    answer.next = praise('Smell')
    // A failure is asked for again whatever its age; after 0.1 hours a good answer would be left
    // alone.
    await returnAfter(0.1)
    expect(shown).toEqual(['loading', 'failed', 'Smell'])
    expect(asked()).toBe(2)
  })

  it('waits with a page that is covered until it is in front again', async () => {
    const { answer, asked, returnAfter } = open(policy, praise('Smell'))
    await screen.findByText('Smell')
    act(() => push('Reviews', {} as never))
    answer.next = praise('Colour')
    await returnAfter(72)
    expect(asked()).toBe(1)
    act(() => goBack())
    expect(await screen.findByText('Colour')).toBeOnTheScreen()
    expect(asked()).toBe(2)
  })
})

it('shows what another page fetches while a new answer is on its way', async () => {
  const { answer, returnAfter } = open('cache-first', praise('Smell'))
  await screen.findByText('Smell')
  // This promise never settles, so the renewal is still running when the cache is written.
  answer.next = new Promise(() => {})
  await returnAfter(72)
  const { data } = praise('Colour').body as { data: GetProsAndConsQuery }
  act(() => {
    graphqlClient.writeQuery({ query: GetProsAndConsDocument, variables: { productId: '1' }, data })
  })
  expect(await screen.findByText('Colour')).toBeOnTheScreen()
})

it('asks again after a clock that was ahead has been set right', async () => {
  const { answer, returnAfter } = open('cache-first', praise('Smell'))
  await screen.findByText('Smell')
  answer.next = praise('Colour')
  // The answer's time now lies 72 hours ahead. Judged by its age alone, it would count as fresh
  // for 73 hours more.
  await returnAfter(-72)
  expect(await screen.findByText('Colour')).toBeOnTheScreen()
})

it('does not ask for a shopper who signs out in the middle', async () => {
  const { answer, asked, returnAfter, changeShopper } = open('cache-first', praise('Smell'))
  await screen.findByText('Smell')
  let arrive = () => {}
  answer.next = new Promise((resolve) => (arrive = () => resolve(praise('Colour'))))
  await returnAfter(72)
  forgetShopper()
  // Without a user the query is skipped, which ends the pending renewal. The two requests counted
  // below are the first one and that renewal.
  await changeShopper()
  arrive()
  await settle()
  expect(asked()).toBe(2)
})
