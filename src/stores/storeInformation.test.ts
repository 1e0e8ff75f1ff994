import { storeDistance } from './distance'
import {
  constructAddressString,
  convertStoreTimesToOpeningTimes,
  getStoreInfoParamsFromCollectionOption,
  parseBasicStoreInfoFromSlug,
} from './storeInformation'

const closed = convertStoreTimesToOpeningTimes(null)

it('reads the first opening hours of each day', () => {
  const storeTimes = [
    { day: 'monday', openingHours: ['09:00-17:30', '18:00-20:00'] },
    { day: 'tuesday', openingHours: ['09:00'] },
    { day: 'wednesday', openingHours: ['09:00-12:00-17:00'] },
    { day: 'thursday', openingHours: [] },
    { openingHours: ['09:00-17:30'] },
  ]
  expect(Object.values(closed)).toEqual(Array(7).fill(null))
  expect(convertStoreTimesToOpeningTimes(storeTimes)).toEqual({
    ...closed,
    monday: { opens: '09:00', closes: '17:30' },
  })
})

it.each([
  ['oxford-street-812', '812', 'oxford street'],
  ['812', '812', ''],
  ['oxford-', '', 'oxford'],
])('takes store and name from %s', (slug, id, name) => {
  expect(parseBasicStoreInfoFromSlug(slug)).toEqual({ id, name })
})

it('gives the information screen what a collection option knows of the store', () => {
  const coordinates = { longitude: '-0.12', latitude: '' }
  expect(
    getStoreInfoParamsFromCollectionOption({
      storeDetails: { storeId: '812', name: 'Oxford Street', coordinates },
    }),
  ).toEqual({
    storeId: '812',
    storeName: 'Oxford Street',
    storeAddress: '',
    optimistic: {
      id: '812',
      name: 'Oxford Street',
      location: { longitude: -0.12, latitude: 0 },
      weeklyOpening: closed,
    },
  })
})

it.each([
  [{ value: 1.15, unit: 'mi' }, '1.2 miles'],
  [{ value: '0.44' }, '0.4'],
  [{ value: 4, unit: 'km' }, '4.0 km'],
  [{ value: 'near', unit: 'km' }, ''],
  [null, ''],
])('writes the distance %j', (distance, text) => {
  expect(storeDistance(distance)).toBe(text)
})

it('leaves out of an address what is not there', () => {
  const addressLines = ['Unit 4', ' ', null, '12 Mill Lane']
  expect(constructAddressString({ addressLines, city: 'Bath', zipCode: 'BA1' })).toBe(
    'Unit 4, 12 Mill Lane, Bath, BA1',
  )
  expect(constructAddressString({ zipCode: 'BA1' })).toBe('BA1')
})
