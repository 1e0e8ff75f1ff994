function hasBrokenWord({ firstChild: text }: Element): boolean {
  if (!(text instanceof Text)) return false
  const range = document.createRange()
  return [...text.data.matchAll(/[^\s/-]+/g)].some(({ 0: word, index }) => {
    range.setStart(text, index)
    range.setEnd(text, index + word.length)
    return range.getClientRects().length > 1
  })
}

/** The browser's renderer reports no lines, so the page is asked how many boxes each word takes. */
export const watchWords = (onBreak: () => void): object => ({
  onLayout: ({ nativeEvent }: { nativeEvent: { target: Element } }) => {
    if (hasBrokenWord(nativeEvent.target)) onBreak()
  },
})

export const unhyphenated: object = { hyphens: 'manual' }
