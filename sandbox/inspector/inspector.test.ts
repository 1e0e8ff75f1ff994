/** @jest-environment node */
import { gzipSync } from 'node:zlib'
import { DecisionKeys } from '../../src/analytics/decisionKeys'
import { served } from '../core/testing'
import { sandbox } from '../handler'

const server = served((req, res) => sandbox(req, res, () => res.end()))

async function read<T>(path: string) {
  const { ask } = await server
  return JSON.parse((await ask('GET', path)).text) as T
}

const reset = async () => (await server).ask('POST', '/sandbox/reset')
// The tests share one server, and with it the flags, the lateness and the recorded traffic. Jest
// waits for the returned promise before it starts the test.
beforeEach(reset)

type DataFile = {
  revision: string
  rollouts: { id: string; experiments: { variations: { key: string }[] }[] }[]
}

async function flags() {
  // The route is found by the prefix `/flags`, so the file's name has no effect on which route
  // answers.
  const { revision, rollouts } = await read<DataFile>('/flags/any.json')
  // Gives undefined for a flag that is off, whether its rollout is missing or has no variation.
  const variation = (flag: string) =>
    rollouts.find(({ id }) => id === flag)?.experiments[0]?.variations[0]?.key
  return { revision, variation }
}

it('switches flags until the next start', async () => {
  const { ask } = await server
  const { FIND_IN_STORE, PDP_SOCIAL_PROOF_2, ENABLE_NL_APP } = DecisionKeys
  const atStart = await flags()
  expect([FIND_IN_STORE, PDP_SOCIAL_PROOF_2, ENABLE_NL_APP].map(atStart.variation)).toEqual([
    `${FIND_IN_STORE}__variation`,
    `${PDP_SOCIAL_PROOF_2}__variation1`,
    undefined,
  ])

  // Null switches a flag off, and the key of a variation switches it on. Flags that are not named
  // keep their state.
  const wanted = { [FIND_IN_STORE]: null, [ENABLE_NL_APP]: `${ENABLE_NL_APP}__variation` }
  await ask('PUT', '/sandbox/flags', { body: JSON.stringify(wanted) })
  // Every plain object inherits `constructor`, so a careless lookup would take it for a known
  // flag. The valid entry before it must not be applied either: the refusal covers the whole
  // request.
  const misspelt = { [PDP_SOCIAL_PROOF_2]: null, constructor: null }
  expect((await ask('PUT', '/sandbox/flags', { body: JSON.stringify(misspelt) })).status).toBe(400)
  const switched = await flags()
  expect([FIND_IN_STORE, PDP_SOCIAL_PROOF_2, ENABLE_NL_APP].map(switched.variation)).toEqual([
    undefined,
    `${PDP_SOCIAL_PROOF_2}__variation1`,
    `${ENABLE_NL_APP}__variation`,
  ])
  expect(switched.revision).not.toBe(atStart.revision)

  await reset()
  expect((await flags()).revision).toBe(atStart.revision)
})

it("lists the requests that the retailer's backend has received", async () => {
  const { ask } = await server
  const operation = {
    operationName: 'GetUserData',
    variables: { a: 1 },
    query: 'query GetUserData { userData { id } }',
  }
  await ask('POST', '/api/graphql', { headers: { 'device-id': 'd1' }, body: JSON.stringify(operation) })
  await ask('GET', '/v1/apigw/nowhere?b=2')
  await read('/flags/any.json')
  // For arrays `toMatchObject` also compares the length, so this proves that the request for flags
  // was not recorded. Variables of a GET come from its query and are therefore strings, such as
  // '2'.
  expect(await read('/sandbox/requests')).toMatchObject([
    {
      method: 'POST',
      operationName: 'GetUserData',
      variables: { a: 1 },
      headers: { 'device-id': 'd1' },
      status: 200,
    },
    { method: 'GET', path: '/v1/apigw/nowhere', variables: { b: '2' }, status: 404 },
  ])
})

it('lists the calls to outside services, and shows a script in them as plain text', async () => {
  const { ask } = await server
  const call = { service: 'analytics', call: 'logEvent', arguments: ['<script>alert(1)</script>', { a: 1 }] }
  await ask('POST', '/reports/events', { body: JSON.stringify([call]) })

  // A snapshot with decisions is skipped along with its events, so of this batch only the purchase
  // is recorded.
  const decision = { decisions: [{}], events: [{ key: 'campaign_activated' }] }
  const conversion = { events: [{ key: 'purchase', tags: { revenue: 1200 } }] }
  const batch = { visitors: [{ snapshots: [decision] }, { snapshots: [conversion] }] }
  await ask('POST', '/reports/experiments', { body: JSON.stringify(batch) })

  // The breadcrumb also contains `"type":"event"`, but this line has nested braces and so does not
  // count as an item's header. Of the five lines, only the fourth announces an event, and the
  // fifth is recorded.
  const crash = { message: 'Lost', breadcrumbs: [{ type: 'event' }] }
  const envelope = [{ sent_at: 'now' }, { type: 'session' }, { sid: '1' }, { type: 'event' }, crash]
  await ask('POST', '/reports/api/1/envelope/?sentry_key=key', {
    headers: { 'content-encoding': 'gzip' },
    body: gzipSync(envelope.map((part) => JSON.stringify(part)).join('\n')),
  })

  expect(await read('/sandbox/events')).toMatchObject([
    call,
    { service: 'experiments', call: 'track', arguments: ['purchase', { revenue: 1200 }] },
    { service: 'crash reports', call: 'event', arguments: [crash] },
  ])
  const page = (await ask('GET', '/sandbox')).text
  expect(page).toContain('&lt;script&gt;alert(1)')
  expect(page).not.toContain('<script>alert')

  await reset()
  expect(await read('/sandbox/events')).toEqual([])
})

it("holds back the retailer's answers, but no pictures, flags or pages of its own, until the next start", async () => {
  const { ask } = await server
  // Fixes the wait at 5000 × 0.4², which is 800 milliseconds: long enough for the other three
  // answers to overtake.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.4)
  const arrived: string[] = []
  const arrive = (path: string) => ask('GET', path).then(() => arrived.push(path))
  const late = '/v1/apigw/locations'

  await ask('PUT', '/sandbox/lateness', { body: 'true' })
  await Promise.all([late, '/media/cards/visa.svg', '/flags/any.json', '/sandbox'].map(arrive))
  // The late request is sent first but must arrive last, at index 3 of four.
  expect(arrived.indexOf(late)).toBe(3)

  await reset()
  // `holdBack` draws a random number only while lateness is on. That no number is drawn shows that
  // the reset switched it off, without measuring any time.
  random.mockClear()
  await arrive(late)
  expect(random).not.toHaveBeenCalled()
})
