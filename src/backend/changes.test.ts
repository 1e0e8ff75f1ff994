/*
 * Checks that changes queue per thing, and that a query answered around a change ends with the
 * right data. Most tests build promises with `held`, start overlapping changes or reads, and then
 * release the answers in a chosen order. What was sent, and in which order, shows up in a log, a
 * mock or the fake backend. The queue and its counters are module state that outlives a test, so
 * counts are compared with an earlier reading.
 */
import { fakeBackend, type Answers } from '@/testing/fakeBackend'
import { gql } from '@apollo/client'
import { countChanges, inTurn, isChanging, type Thing } from './changes'
import { forgetShopper, graphqlClient } from './graphqlClient'

/** A request that is answered only when the test says so. */
function held<Answer = void>() {
  // Both are placeholders until the promise below is made. Its executor runs synchronously, so the
  // returned object already holds the real functions.
  let answer = (_: Answer) => {}
  let fail = () => {}
  const promise = new Promise<Answer>((resolve, reject) => {
    answer = resolve
    fail = () => reject(new Error('cut'))
  })
  // `send` gives the same promise on each call, so once it is answered, a later call is no longer
  // held up.
  return { send: () => promise, answer, fail }
}
/**
 * A timer fires after the pending promise callbacks have run, so whatever could be sent by now has
 * been sent.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 10))

it('sends changes of the same thing one after the other, and others at once', async () => {
  const log: string[] = []
  const first = held()
  // The `catch` turns a failure into a log entry, so the calls that are not awaited leave no
  // unhandled rejection.
  const change = (name: string, skus: string[], send = async () => undefined as void) =>
    inTurn(
      skus.map((sku): Thing => `basket ${sku}`),
      () => {
        log.push(name)
        return send()
      },
    ).catch(() => log.push(`${name} failed`))

  const before = countChanges('basket tea')
  void change('tea', ['tea'], first.send)
  // Waits for tea, and in turn makes the later soap change wait, although soap and tea alone have
  // nothing in common.
  void change('tea and soap', ['tea', 'soap'])
  void change('milk', ['milk'])
  const last = change('soap', ['soap'])
  await settled()
  expect(log).toEqual(['tea', 'milk'])
  // `basket` matches every `basket …` thing, so the waiting tea and soap count. Milk has begun
  // once and ended once, so it is no longer changing.
  expect([isChanging('basket'), isChanging('basket milk'), isChanging('checkout', 'cards')]).toEqual([
    true,
    false,
    false,
  ])

  // A failure does not hold up or lose what comes after it.
  first.fail()
  // Soap is last in the chain, so awaiting it covers the two changes before it.
  await last
  expect(log).toEqual(['tea', 'milk', 'tea failed', 'tea and soap', 'soap'])
  expect(isChanging('basket')).toBe(false)
  // Two changes concern tea, and each counts once when it begins and once when it ends: 2 + 2 = 4.
  // The failed one counts as ended too.
  expect(countChanges('basket tea')).toBe(before + 4)
})

it('lets the next change wait until the last one has been read', async () => {
  const read = held()
  let known = 1
  // The caller gets its result as soon as `send` is done. Only the queue goes on waiting for
  // `read`, the `finish` step.
  await inTurn(['basket tea'], async () => undefined, read.send)
  const next = inTurn(['basket tea'], async () => known + 1)
  known = 5
  read.answer()
  // 5 + 1 = 6 shows that `send` ran after the read. Had it run too early, it would have seen 1 and
  // given 2.
  expect(await next).toBe(6)
})

it('sends nothing for a shopper who has left, and does not let the next one wait', async () => {
  const first = held()
  void inTurn(['cards'], first.send)
  const send = jest.fn(async () => undefined)
  const late = inTurn(['cards'], send)
  forgetShopper()
  // Leaving marks all that has begun as ended, so this is false at once, before the given-up
  // changes have settled.
  expect(isChanging('cards')).toBe(false)
  // Finishes before `first` is answered, so the next shopper's change does not depend on that
  // answer.
  await inTurn(['cards'], async () => undefined)
  first.answer()
  // A given-up change rejects when its turn comes, so its caller learns that nothing was sent.
  await expect(late).rejects.toThrow()
  expect(send).not.toHaveBeenCalled()
})

it('still sends what a guest has changed before signing in', async () => {
  const first = held()
  void inTurn(['basket tea'], first.send)
  const next = inTurn(['basket tea'], async () => 'sent')
  // A guest who signs in keeps the queue, so `next` still runs after `first` instead of being
  // rejected.
  forgetShopper({ isGuest: true })
  first.answer()
  expect(await next).toBe('sent')
})

describe('a read during a change', () => {
  // `network-only` skips the cached result, so each read reaches the fake backend.
  const read = (field: string) =>
    graphqlClient.query({ query: gql(`query Read { ${field} { id email } }`), fetchPolicy: 'network-only' })
  const write = () =>
    inTurn(['checkout 1'], () => graphqlClient.mutate({ mutation: gql('mutation Write { save { id } }') }))

  // Each row gives the title, the field to read, whether the read is answered after the change,
  // and the email that must come out.
  it.each([
    ['is asked again if the change was answered first', 'checkout', true, ['new']],
    ['counts if it was answered first', 'checkout', false, ['old']],
    ['counts if the change is about something else', 'paymentMethods', true, ['old']],
  ])('%s', async (_, field, isLate, expected) => {
    // Each request for `Read` takes the next email, so `new` can come out only if the query was
    // asked a second time.
    const email = ['old', 'new']
    const [reading, writing] = [held(), held()]
    const answers: Answers = {
      Read: () => {
        // The body is made when the request arrives, not when it is released. The first answer
        // therefore says `old` however late it is let go.
        const body = { data: { [field]: { __typename: 'Record', id: '1', email: email.shift() } } }
        return reading.send().then(() => ({ body }))
      },
      Write: () =>
        writing.send().then(() => ({ body: { data: { save: { __typename: 'Saved', id: '1' } } } })),
    }
    fakeBackend(answers)
    const answer = read(field)
    const saved = write()
    // Both requests must be under way before either is answered, or there would be no overlap to
    // test.
    await settled()
    for (const next of isLate ? [writing, reading] : [reading, writing]) {
      next.answer()
      // Lets the client deal with one answer fully before the next is released, so that the order
      // is certain.
      await settled()
    }
    await saved
    const { data } = await answer
    expect([(data as Record<string, { email: string }>)[field]?.email]).toEqual(expected)
  })

  it('is not asked again if it began after the answer, while that was being cached', async () => {
    const { sentTo } = fakeBackend({
      Read: { body: { data: { checkout: { __typename: 'Record', id: '1', email: 'new' } } } },
      Write: { body: { data: { save: { __typename: 'Saved', id: '1' } } } },
    })
    await inTurn(['checkout 1'], async () => {
      await graphqlClient.mutate({ mutation: gql('mutation Write { save { id } }') })
      // `send` has not returned yet, so the change counts as ended only after this read has begun.
      // The read must not be taken for outdated because of that. It is not awaited, so the change
      // can end meanwhile.
      void read('checkout')
    })
    // Leaves time for a second request to show up, if there were one.
    await settled()
    expect(sentTo('Read')).toHaveLength(1)
  })
})
