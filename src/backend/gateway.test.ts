/*
 * Runs the gateway's two ways of asking against a fake backend and checks what was sent and what
 * came back. Posts through apigateway resolve even after a failure, while reads through
 * composerApiGateway reject, and queryClient decides whether a rejected read is repeated.
 */
import { fakeBackend } from '@/testing/fakeBackend'
import { apigateway, composerApiGateway } from './gateway'
import { queryClient } from './queryClient'

// The code 500 comes from failedResult, because HTML cannot be parsed as JSON; the status 502 is
// not passed on.
it.each([
  ['an error page', { status: 502, body: '<h1>Bad gateway</h1>' }, null, 500],
  [
    'a refusal with a readable body',
    { status: 400, body: { body: { success: false } } },
    { success: false },
    undefined,
  ],
])('judges an answer by its body and not by its status: %s', async (_, answer, body, code) => {
  const { sent } = fakeBackend({ '/v1/apigw/customer/loyalty-signup': answer })
  const result = await apigateway('default', '//customer/loyalty-signup', {}, { domain: 'http://localhost' })
  expect([result.body, result.error?.code]).toEqual([body, code])
  expect(sent).toHaveLength(1)
})

it('sends the site to the gateway, and rejects when the answer is an error', async () => {
  const { sent } = fakeBackend({ '/v1/apigw/locations': { status: 404 } })
  await expect(composerApiGateway('/locations', { 'site-currency': 'GBP' })).rejects.toThrow('404')
  expect(sent[0]?.headers).toMatchObject({ 'fhx-siteid': '10', 'fhx-language': 'en', FHX_Host: 'fernhall' })
})

it.each([
  ['a server in trouble', { status: 503 }, 3],
  ['a refusal', { status: 401 }, 1],
  ['no answer in ten seconds', () => new Promise<never>(() => undefined), 1],
])('repeats a read only after a failure that may pass: %s', async (_, answer, times) => {
  jest.useFakeTimers()
  const { sent } = fakeBackend({ '/v1/apigw/locations': answer })
  const ended = jest.fn()
  queryClient
    .fetchQuery({ queryKey: [times], queryFn: () => composerApiGateway('/locations', {}) })
    .catch(ended)
  // Eleven seconds outlast both the ten-second GATEWAY_LIMIT and the pauses between three sends.
  await jest.advanceTimersByTimeAsync(11_000)
  expect(ended).toHaveBeenCalled()
  expect(sent).toHaveLength(times)
  // Two cases share the query key [1], so what one leaves in the client must not reach the next.
  queryClient.clear()
  jest.useRealTimers()
})
