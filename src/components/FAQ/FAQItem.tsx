import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import { SimpleListRow } from '../SimpleListRow/SimpleListRow'
import { Text } from '../Text/Text'

type FAQItemProps = { text: string; onPress?: () => void }

const hintOf = (text: string) => translateTemplate`Navigates to FAQ: ${text}`

/** A question that leads to its answer. */
export const FAQItem = ({ text, onPress }: FAQItemProps) => (
  <SimpleListRow listRowTestId="faq-item" accessibilityHint={hintOf(text)} onPress={onPress}>
    <Text textTestId="faq-item-text" fontStyle={FontStyle.LARGE}>
      {text}
    </Text>
  </SimpleListRow>
)
