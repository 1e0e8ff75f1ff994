/*
 * Checks against a fake backend what the two gateway hooks send, how a failure comes back, and
 * which answer stays when an earlier request is answered last.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { fakeBackend } from '@/testing/fakeBackend'
import { apigateway, type GatewayOptions } from './gateway'
import { useApigateway, useApiGateway } from './useApiGateway'

const path = '/v1/apigw/echo'
const binding = (body: unknown, options: GatewayOptions) => apigateway('default', '/echo', body, options)

it("prefers the caller's options to its own, and returns a failure instead of throwing it", async () => {
  const { sentTo } = fakeBackend({ [path]: { body: { body: {} } } })
  const { result } = renderHook(useApiGateway)
  const send = result.current.request(binding)
  // The options are spread last, so these headers replace the hook's whole set: no `Authorization`
  // or `site-id` is sent.
  await act(() => send({}, { headers: { 'x-own': '1' } }))
  // This failure carries no error code, so the hook's own `error` stays null and only the returned
  // result tells of it.
  expect(await act(() => send({}, { domain: 'no address' }))).toEqual({
    body: { success: false },
    error: { message: expect.any(String) },
  })
  expect(sentTo(path).map(({ headers }) => headers)).toEqual([
    { 'content-type': 'application/json', 'x-own': '1' },
  ])
  expect(result.current).toMatchObject({ loading: false, error: null })
})

it('posts a body once for each change of its content, and keeps the answer to the latest', async () => {
  let answerFirst = () => {}
  const first = new Promise<void>((resolve) => (answerFirst = resolve))
  const answers = [first.then(() => ({ body: { body: 'first' } })), { body: { body: 'second' } }]
  const { sentTo } = fakeBackend({ [path]: () => answers.shift() ?? {} })
  const { result, rerender } = renderHook(
    (body: unknown) => useApigateway('default', '/echo', body, { domain: 'http://localhost' })[0],
    { initialProps: null },
  )
  // The first body, null, was not sent. These two are different objects with equal content, so
  // they make one request.
  rerender({ ids: [1] })
  rerender({ ids: [1] })
  expect(result.current.loading).toBe(true)
  rerender({ ids: [2] })
  await waitFor(() => expect(result.current.loading).toBe(false))
  // The first answer arrives as number 1 while `latest` is 2, so it is dropped.
  await act(async () => answerFirst())
  expect(result.current.body).toBe('second')
  expect(sentTo(path).map(({ body }) => body)).toEqual([{ ids: [1] }, { ids: [2] }])
})
