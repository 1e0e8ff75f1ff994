import { common } from './options'

it('sends no search term or address with the trace of a request', () => {
  const url = 'https://example.com/addresses?postcode=AB1'
  const data = { url, 'http.query': '?postcode=AB1', 'http.response.status_code': 200 }
  const trace = common.beforeSendSpan({ op: 'http.client', description: `GET ${url}`, data })
  expect(JSON.stringify(trace)).not.toContain('AB1')
  expect(trace).toMatchObject({ op: 'http.client', data: { 'http.response.status_code': 200 } })
})
