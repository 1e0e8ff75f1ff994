import { sites } from '../regions/sites'
import { dateText, timeFromNow } from './days'

afterEach(() => jest.useRealTimers())

it("counts days and hours on the clocks of the site's country", () => {
  // The night in which the clocks go forward has begun in Amsterdam, but not in London.
  jest.useFakeTimers({ now: new Date('2027-03-27T23:30Z') })
  expect(sites.map((site) => [dateText(0, site), timeFromNow(0, 22, site), timeFromNow(1, 8, site)])).toEqual(
    [
      ['27 March 2027', '2027-03-27T22:00:00.000Z', '2027-03-28T07:00:00.000Z'],
      ['27 March 2027', '2027-03-27T22:00:00.000Z', '2027-03-28T07:00:00.000Z'],
      ['28 maart 2027', '2027-03-28T20:00:00.000Z', '2027-03-29T06:00:00.000Z'],
    ],
  )
})
