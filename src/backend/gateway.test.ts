import { fakeBackend } from '@/testing/fakeBackend'
import { apigateway, composerApiGateway } from './gateway'

it.each([
  ['an error page', { status: 502, body: '<h1>Bad gateway</h1>' }, null, 500],
  [
    'a refusal with a readable body',
    { status: 400, body: { body: { success: false } } },
    { success: false },
    undefined,
  ],
])('goes by the body and not by the status: %s', async (_, answer, body, code) => {
  const { sent } = fakeBackend({ '/v1/apigw/customer/loyalty-signup': answer })
  const result = await apigateway('//customer/loyalty-signup', {}, { domain: 'http://localhost' })
  expect([result.body, result.error?.code]).toEqual([body, code])
  expect(sent).toHaveLength(1)
})

it('names the site to the gateway, and rejects without a good answer', async () => {
  const { sent } = fakeBackend({ '/v1/apigw/locations': { status: 404 } })
  await expect(composerApiGateway('/locations', { 'site-currency': 'GBP' })).rejects.toThrow('404')
  expect(sent[0]?.headers).toMatchObject({ 'fhx-siteid': '10', 'fhx-language': 'en', FHX_Host: 'fernhall' })
})
