// eslint-disable-next-line no-restricted-imports -- joins the app's texts into one line
import { Text as Line } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'

type SentenceProps = {
  before: string
  number: number
  after: string
  testId?: string
  /** The test id of the text around the number. */
  textTestId?: string
  numberTestId?: string
}

/** A line of text with an emphasised number. */
export function Sentence({ before, number, after, testId, textTestId, numberTestId }: SentenceProps) {
  const color = useColour(Colours.INTERACTIVE)
  return (
    <Line testID={testId}>
      <Text fontStyle={FontStyle.SMALL} textTestId={textTestId}>
        {before}
      </Text>
      <Text fontStyle={FontStyle.MEDIUM} textTestId={numberTestId} style={{ color }}>
        {number}
      </Text>
      <Text fontStyle={FontStyle.SMALL} textTestId={textTestId}>
        {after}
      </Text>
    </Line>
  )
}
