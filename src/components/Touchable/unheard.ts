/** Returns the words that a label leaves out. Without a label, screen readers read all words anyway. */
export const unheard = (words: string | undefined, label: string | undefined) =>
  words && label && !label.toLowerCase().includes(words.toLowerCase()) ? words : undefined
