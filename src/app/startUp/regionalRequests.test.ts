import { fakeBackend } from '@/testing/fakeBackend'
import { fetchRegionConfig } from './regionalRequests'

it.each([
  ['www.fernhall.example', 'https://www.fernhall.example'],
  [' https://www.fernhall.example/ ', 'https://www.fernhall.example'],
  ['http://localhost:8080/site', 'http://localhost:8080/site'],
  [undefined, undefined],
])("reads a region's address %j as %j", async (written, address) => {
  const config = { sitePrefix: written, auth0_domain: written, currency: 'EUR' }
  fakeBackend({ '/v1/apigw/mobile/config': { body: { body: { config } } } })
  expect(await fetchRegionConfig()).toEqual({ sitePrefix: address, auth0_domain: address, currency: 'EUR' })
})
