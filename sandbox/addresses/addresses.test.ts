/** @jest-environment node */
import { getPostcodeRegex } from '@/forms/countryRules'
import { lookedUpAddresses, retrievedAddress } from './addresses'
import type { SandboxRequest } from '../core/answers'
import { sites } from '../regions/sites'

type Found = { results: { id: string; text: string }[] }
type Retrieved = { address: { address_line_1: string; postal_code: string; locality: string } }

/**
 * The cast lets a test pass just the fields that a route reads. An answer without a body makes
 * `JSON.parse` throw, which fails the test.
 */
const answer = async <T>(route: typeof retrievedAddress, request: object) =>
  JSON.parse((await route(request as SandboxRequest)).body ?? '') as T

it.each([
  ['GB', '14 meadowsweet lane wren', '14 Meadowsweet Lane', 'Wrenford'],
  ['IE', '2 sraid na tra', '2 Sráid na Trá', 'Dún Carraig'],
  ['NL', 'lindelaan 8 9992', 'Lindelaan 8', "'s-Gravenmeer"],
])('finds an address in %s, with a postcode that the app accepts', async (country, text, line, town) => {
  const site = sites.find(({ countryCode }) => countryCode === country)
  const lookUp = (query: string) =>
    answer<Found>(lookedUpAddresses, { site, query: new URLSearchParams({ query }) })
  const { results } = await lookUp(text)
  // A divided house in GB or IE starts with its flat, so it would not match here.
  const wanted = results.find((result) => result.text.startsWith(line) && result.text.includes(town))
  // Without a match the id is empty, the route answers without an address, and the next
  // expectation fails.
  const path = `/api/rest/address/retrieve/${encodeURIComponent(wanted?.id ?? '')}`
  const { address } = await answer<Retrieved>(retrievedAddress, { site, path })
  expect(address).toMatchObject({ address_line_1: line, locality: town })
  expect(address.postal_code).toMatch(getPostcodeRegex(country))
  // Typed without its space and in lower case, the postcode must still find something.
  expect((await lookUp(address.postal_code.replace(' ', '').toLowerCase())).results).not.toEqual([])
})
