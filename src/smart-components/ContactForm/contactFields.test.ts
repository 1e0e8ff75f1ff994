/*
 * Checks by table which postcodes and phone numbers `contactRules` takes in several countries. A
 * row holds a country, the texts to accept and the texts to refuse, and `isTaken` gives the
 * verdict on a single text.
 */
import { safeParse } from 'valibot'
import { contactRules, emptyContact } from './contactFields'

/**
 * The rest of the contact stays empty and raises issues of its own, so only issues whose path
 * starts at `field` count. If the whole contact passes, `issues` is undefined and the result is
 * true.
 */
const isTaken = (country: string, field: string, text: string) =>
  !safeParse(contactRules(country), { ...emptyContact, [field]: text }).issues?.some(
    ({ path }) => path?.[0].key === field,
  )

it.each([
  [
    'GB',
    ['sw1a1aa', ' SW1A 1AA ', 'M1 1AE', 'b338th', 'Gir0aa', 'x ZW3 8QT'],
    ['', '12345', 'SW1A', 'D02 X285'],
  ],
  ['IE', ['D02 X285', 'd6wxy00', 'A65F4E2', 'BT1 5GS'], ['', 'D02', 'B02 X285', 'D02 X28O']],
  ['NL', ['1012 AB', '1012ab', ' 9990 cd'], ['', '0123 AB', '1012 SS', '1012sa', '1012-AB', 'SW1A 1AA']],
  ['FR', ['SW1A 1AA'], ['75001']],
])('knows the postcodes of %s', (country, right, wrong) => {
  // Filtering for the misjudged texts makes a failure list them by name.
  expect(right.filter((text) => !isTaken(country, 'postCode', text))).toEqual([])
  expect(wrong.filter((text) => isTaken(country, 'postCode', text))).toEqual([])
})

it.each([
  [
    'GB',
    ['07700900123', '07700 900 123', '+44 7700 900123', '(01632) 960 001', '020 7946 0000 #1234'],
    ['', '07700900123 ', '00447700900123', '12345'],
  ],
  [
    'IE',
    ['087 123 4567', '+353 87 123 4567', '(01) 234 5678', '00353 (0)21 234567', '07700900123'],
    ['', '087', '+49 30 123456'],
  ],
  [
    'NL',
    [
      '0612345678',
      '06-12345678',
      '06 12 34 56 78',
      '+31612345678',
      '020-1234567',
      '020 123 45 67',
      '0297-123456',
      '+31 6 12345678',
      '+31 (0)6 1234 5678',
      '+31 20 123 4567',
    ],
    ['', '0612345678 ', '06-123', '020-12345', '+32 470 12 34 56'],
  ],
])('knows the telephone numbers of %s', (country, right, wrong) => {
  expect(right.filter((text) => !isTaken(country, 'phoneNumber', text))).toEqual([])
  expect(wrong.filter((text) => isTaken(country, 'phoneNumber', text))).toEqual([])
})
