/*
 * Checks the text helpers with a table of results and expected texts.
 */
import { capitalise, chunkString, pluralise, removeSubstring, unbroken, wrapBalance } from './text'

// The helpers run while the table is built. "Hello world foo" has 15 characters, so the target is
// 7: "Hello " counts 6 and stays open, "world" brings 12 and ends the line, and "foo" starts again
// at 4.
it.each([
  [removeSubstring('shop/shop/creams', 'shop/'), 'shop/creams'],
  [removeSubstring('fernhall://shop/x', ['fernhall://', 'shop/', 'brands']), 'x'],
  [chunkString('1234567890123456', 4), '1234 5678 9012 3456'],
  [chunkString('1234567', 3), '123 456 7'],
  [chunkString('1234567', 0), '1234567'],
  [unbroken('Omega 3 Fish Oil, 400 mg, 90 capsules'), 'Omega 3 Fish Oil, 400\u00a0mg, 90\u00a0capsules'],
  [unbroken('Cocoa Drink, 120 ml added to basket'), 'Cocoa Drink, 120\u00a0ml added to basket'],
  [capitalise('ANN  VAN DYK'), 'Ann  Van Dyk'],
  [pluralise(1, 'item'), 'item'],
  [pluralise(0, 'Brand', ': '), 'Brand: '],
  [wrapBalance({ str: 'Hello world foo' }), 'Hello world\nfoo '],
  [wrapBalance({ str: '' }), '\n'],
  [wrapBalance({ str: 'One\nline', lines: 1 }), 'One\nline'],
])('a text helper returns %j, which should be %j', (result, expected) => {
  expect(result).toBe(expected)
})
