/*
 * Checks how inclusion and exclusion patterns decide whether content applies to a set of keys, and
 * what a pattern that cannot be compiled does.
 */
import { matches, matchPaths } from './globalData'
import { logSink } from './logSink'

// A pattern may match anywhere in a key, and letter case counts. One matching exclusion outweighs
// any inclusion. Empty keys match nothing, not even `.*`, yet an empty list of keys lets the
// content through.
it.each([
  ['without keys, whatever the rules', [], { inclusions: ['tea'], exclusions: ['.'] }, true],
  ['without rules', ['tea'], {}, true],
  ['with rules that hold nothing', ['tea'], { inclusions: ['', null], exclusions: null }, true],
  ['found inside of a key', ['', 'herbal-tea'], { inclusions: ['tea'] }, true],
  ['in another letter case', ['herbal-tea'], { inclusions: ['Tea'] }, false],
  ['anchored', ['herbal-tea'], { inclusions: ['^tea$'] }, false],
  ['excluded and included', ['herbal-tea', 'sleep'], { inclusions: ['tea'], exclusions: ['^sleep$'] }, false],
  ['with an exclusion for others', ['herbal-tea'], { exclusions: ['sleep'] }, true],
  ['with empty keys and an inclusion', ['', ''], { inclusions: ['.*'] }, false],
  ['with empty keys and an exclusion', ['', ''], { exclusions: ['.*'] }, true],
])('decides by inclusions and exclusions whether content applies: %s', (_, keys, rules, expected) => {
  expect(matchPaths(keys, rules)).toBe(expected)
})

it('ignores a broken pattern and logs it once', () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  expect(matchPaths(['tea'], { inclusions: ['(tea'] })).toBe(false)
  expect(matches(['(tea', 'tea'], ['tea'])).toBe(true)
  // Both calls meet `(tea`, but only one error is expected, and the valid pattern beside it still
  // matches.
  expect(log).toHaveBeenCalledTimes(1)
})
