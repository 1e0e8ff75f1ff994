import type { TextLayoutEvent } from 'react-native'

/** A line includes the space, hyphen or slash at which it was wrapped, so any other ending means a split word. */
const endsInWord = ({ text }: { text: string }) => /[^\s/-]$/.test(text)

/** Spread on a text: calls `onBreak` when one of its words is too long for a line and is split. */
export const watchWords = (onBreak: () => void): object => ({
  android_hyphenationFrequency: 'none',
  onTextLayout: ({ nativeEvent }: TextLayoutEvent) => {
    if (nativeEvent.lines.slice(0, -1).some(endsInWord)) onBreak()
  },
})

/** The style of a watched text. A hyphenated word would count as split, though it might fit on a line of its own. */
export const unhyphenated: object = {}
