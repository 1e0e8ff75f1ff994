/**
 * Phones cannot raise or lower a part of a text, and without that 10<sup>-9</sup> would read 10-9. So other characters
 * take the place of these.
 */
const movable = '0123456789+=()-‐‑‒–−'
const moved = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁼⁽⁾⁻⁻⁻⁻⁻⁻', sub: '₀₁₂₃₄₅₆₇₈₉₊₌₍₎₋₋₋₋₋₋' }

export type Level = keyof typeof moved

/** Writes the signs for which editors raise letters, as in 25<sup>o</sup>C. But N<sup>o</sup> is a word. */
const writeSigns = (text: string, before: string) =>
  text
    .replace(/^(TM|\(TM\))(?=\s*$)/i, '™')
    .replace(/^\(R\)(?=\s*$)/i, '®')
    .replace(/^o(?=\s*[CF]?\s*$)/i, (letter) => (/[a-z]/i.test(before) ? letter : '°'))

/**
 * Raises or lowers the characters of a text that follows `before`, and returns it in parts. Every second part holds moved
 * characters, which are small already.
 */
export function moveText(words: string, level: Level, before = ''): string[] {
  const text = level === 'sup' ? writeSigns(words, before) : words
  // Some editors raise whole sentences of small print. The numbers within those are read as they are.
  const sentence = text.search(/[a-z]{3}/i)
  const end = sentence < 0 ? text.length : sentence
  const characters = [...text.slice(0, end)].map((one) => moved[level][movable.indexOf(one)] ?? one).join('')
  // A fraction such as "½" has no raised form.
  const gap = /\d/.test(before) && /^[¼-¾⅐-⅞]/.test(text) ? '\u202f' : ''
  return (gap + characters + text.slice(end)).split(/([²³¹⁰-₎°™]+)/)
}
