/** Removes the first occurrence of the part, or of each part in turn. */
export const removeSubstring = (text: string, part: string | readonly string[] | undefined): string =>
  (typeof part === 'string' ? [part] : (part ?? [])).reduce((rest, one) => {
    const at = rest.indexOf(one)
    return at < 0 ? rest : rest.slice(0, at) + rest.slice(at + one.length)
  }, text)

/** Decodes a part of an address. Text that is not validly encoded is kept as it is: "100%" is a normal search term. */
export function decodePart(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Splits a text into groups: "1234567890123456" in fours is "1234 5678 9012 3456". No group includes a line break. */
export const chunkString = (text: string, size: number): string =>
  text.length <= size || size < 1
    ? text
    : (text.match(new RegExp(`.{1,${Math.floor(size)}}`, 'g')) ?? []).join(' ')

/** Keeps "400 mg" and "90 tablets" on one line each, in a product's name or in a sentence that includes one. */
export const unbroken = (text: string): string =>
  text.replace(/(\d(?= [^\s,]{1,12}(?:,|$))|, [\d.,]+(?= [^\s,]{1,12} )) /g, '$1\u00a0')

export const capitalise = (text: string): string =>
  text
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')

export const pluralise = (count: number, word: string, suffix = 's'): string =>
  count === 1 ? word : word + suffix

/** Rewraps a text into lines of about equal length. The last word keeps its separator too. */
export function wrapBalance({ str, lines = 2 }: { str: string; lines?: number }): string {
  if (lines <= 1) return str
  const text = str.replace(/[\r\n]/g, ' ').replace(/\s{2,}/g, ' ')
  const target = Math.floor(text.length / Math.floor(lines))
  let count = 0
  return text
    .split(' ')
    .map((word) => {
      count += word.length + 1
      if (count < target) return `${word} `
      count = 0
      return `${word}\n`
    })
    .join('')
}
