import { Fragment, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type IndexLetter = { item: string; index: number; onPress: () => void }

type ListLetterIndexProps = {
  letters: string[]
  letterHeight?: number
  onPressLetter?: (index: number) => void
  renderCustomIndexLetter?: (letter: IndexLetter) => ReactNode
  accessibilityLabel?: string
  accessibilityHint?: string
  listLetterContainerStyle?: StyleProp<ViewStyle>
}

const LETTER_HEIGHT = 15
/** Any lower, and the letters would touch. */
const LEAST_HEIGHT = 10
const touchArea = { left: Spacing.S, right: Spacing.S }

const sheet = createStyles({
  container: { flex: 1, justifyContent: 'center', margin: Spacing.S, pointerEvents: 'box-none' },
  unmeasured: { opacity: 0 },
  letter: { width: 20, alignItems: 'center', justifyContent: 'center' },
  text: {
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: { light: Colours.BLACK, dark: Colours.MEDIUM_GREY },
  },
})

const scrolls = (letter: string) => translateTemplate`Tap to scroll to ${letter}`

/**
 * A column of letters that is tapped, or dragged along like a scroll bar. The letters move together if there is little room,
 * and are hidden if there is too little, as above Android's keyboard. Otherwise they would cover what is above the list.
 */
export function ListLetterIndex(props: ListLetterIndexProps) {
  const { letters, onPressLetter, renderCustomIndexLetter } = props
  const styles = useStyles(sheet)
  const [room, setRoom] = useState<number>()
  const letterHeight = Math.min(props.letterHeight ?? LETTER_HEIGHT, (room ?? Infinity) / letters.length)
  const jump = (index: number) => onPressLetter?.(index)
  /** The index of the letter that the last drag reached. */
  const reached = useSharedValue(0)
  const follow = (position: number) => {
    'worklet'
    const index = Math.round(position / letterHeight)
    if (index === reached.get()) return
    reached.set(index)
    scheduleOnRN(jump, index)
  }
  /** Stays true until after the click that a browser fires at the end of a drag, on the letter where it began. */
  const isDragged = useSharedValue(false)
  const settle = () => setTimeout(() => isDragged.set(false))
  const end = letterHeight * (letters.length - 1)
  const drag = Gesture.Pan()
    .onStart(({ y }) => {
      isDragged.set(true)
      follow(y)
    })
    .onUpdate(({ y }) => follow(Math.min(end, Math.max(0, y))))
    .onFinalize(() => scheduleOnRN(settle))

  return (
    <View
      testID="list-letter-index"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      // Before the room is known, the letters could flash up over the search field.
      style={[styles.container, props.listLetterContainerStyle, room === undefined && styles.unmeasured]}
    >
      {letterHeight >= LEAST_HEIGHT && (
        <GestureDetector gesture={drag}>
          <View>
            {letters.map((item, index) => {
              const onPress = () => {
                if (!isDragged.get()) onPressLetter?.(index)
              }
              if (renderCustomIndexLetter) {
                return <Fragment key={index}>{renderCustomIndexLetter({ item, index, onPress })}</Fragment>
              }
              return (
                <Touchable
                  key={index}
                  touchableTestId="list-letter-index-item"
                  accessibilityRole="button"
                  accessibilityLabel={props.accessibilityLabel ?? scrolls(item)}
                  accessibilityHint={props.accessibilityHint ?? scrolls(item)}
                  hitSlop={touchArea}
                  onPress={onPress}
                  style={[styles.letter, { height: letterHeight }]}
                >
                  <Text
                    textTestId="list-letter-index-item-label-text"
                    allowFontScaling={false}
                    style={styles.text}
                  >
                    {item}
                  </Text>
                </Touchable>
              )
            })}
          </View>
        </GestureDetector>
      )}
    </View>
  )
}
