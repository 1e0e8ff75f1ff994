import { StyleSheet } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { shadow } from './shadow'

type AnswerProps = { text?: string | null; isSelected: boolean; onPress(): void }

const BORDER = 2

const styles = StyleSheet.create({
  answer: {
    justifyContent: 'center',
    minHeight: 48,
    padding: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
  },
  // The margin equals the border of a selected answer, so that nothing moves on selection.
  unselected: { margin: BORDER, backgroundColor: Colours.WHITE },
  selected: {
    borderWidth: BORDER,
    borderColor: Colours.EMERALD_DARK,
    backgroundColor: Colours.EMERALD_LIGHT,
  },
  // The background is light in both colour schemes.
  text: { flexShrink: 1, color: Colours.INTERACTIVE_LIGHT },
})

export const Answer = ({ text, isSelected, onPress }: AnswerProps) => (
  <FauxLink
    fauxLinkTestId="answer"
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    text={text ?? ''}
    fontStyle={FontStyle.BUTTON}
    // An answer is tall enough to tap, and extra touch area would overlap the next one.
    hitSlop={0}
    onPress={onPress}
    style={[shadow, styles.answer, isSelected ? styles.selected : styles.unselected]}
    textStyle={styles.text}
  />
)
