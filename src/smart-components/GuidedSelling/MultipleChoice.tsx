import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Answer } from './Answer'

type AnswerOption = {
  /** The id of the record. An answer without one is not shown. */
  id?: string | null
  /** The id by which the backend knows the answer. Without it, the answer's position in the list is used. */
  answerId?: string | null
  text?: string | null
  nextQuestionGroup?: string | null
  nextQuestionNumber?: string | null
}

type MultipleChoiceProps = {
  description?: string | null
  answers?: readonly (AnswerOption | null)[] | null
  /** A number or its text; anything else sets no limit. */
  maxAnswers?: unknown
  /** The ids of the selected answers, in the order of selection. */
  selectedAnswers?: string[]
  onPress(selection: string[], nextQuestionGroup?: string | null, nextQuestionNumber?: string | null): void
}

const styles = StyleSheet.create({
  question: { gap: Spacing.S, paddingVertical: Spacing.M, paddingHorizontal: SPACING_OUTSIDE },
  description: { textAlign: 'center' },
})

/** Shows a question's answers. Selecting more than the limit deselects the oldest one. */
export function MultipleChoice(props: MultipleChoiceProps) {
  const { description, answers, maxAnswers, selectedAnswers, onPress } = props
  const [own, setOwn] = useState(selectedAnswers ?? [])
  if (!answers?.length) return null
  const selection = selectedAnswers ?? own
  const limit = Number(maxAnswers) || answers.length

  const handleOnPress = (id: string, { nextQuestionGroup, nextQuestionNumber }: AnswerOption) => {
    const changed = selection.includes(id) ? selection.filter((other) => other !== id) : [...selection, id]
    const allowed = changed.length > limit ? changed.slice(1) : changed
    setOwn(allowed)
    onPress(allowed, nextQuestionGroup, nextQuestionNumber)
  }

  return (
    <View style={styles.question}>
      {!!description && (
        <Text fontStyle={FontStyle.SMALL} style={styles.description}>
          {description}
        </Text>
      )}
      {answers.map((answer, i) => {
        const id = answer?.answerId || `${i}`
        return (
          answer?.id && (
            <Answer
              key={i}
              text={answer.text}
              isSelected={selection.includes(id)}
              onPress={() => handleOnPress(id, answer)}
            />
          )
        )
      })}
    </View>
  )
}
