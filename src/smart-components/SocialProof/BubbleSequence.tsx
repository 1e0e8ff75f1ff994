/*
 * Turns a list of social messages into cards that take turns on the screen. `bubbleLines` supplies
 * the words and `iconOf` the icon, while the caller decides how the card and its two lines look.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Bubble } from '@/components/Bubble/Bubble'
import { Text } from '@/components/Text/Text'
import type { FontStyle } from '@/theme/typeScale'
import { bubbleLines, type SocialMessagingBubbles } from './socialMessaging'

type Line = { fontStyle: FontStyle; display?: 'dark'; style?: StyleProp<TextStyle> }

type BubbleSequenceProps = {
  bubbles: SocialMessagingBubbles
  iconOf(type: string | null | undefined): ReactNode
  card?: StyleProp<ViewStyle>
  leadIn: Line
  figure: Line
}

// In milliseconds, from when the sequence begins. Each bubble is gone before the next one comes.
const FIRST_SHOWS = 1000
const FIRST_HIDES = 7500
/**
 * Must stay above the 6500 ms for which a bubble is up, or two would overlap. Bubble 0 runs from
 * 1000 to 7500 and bubble 1 from 8500 to 15000.
 */
const STEP = 7500

const styles = StyleSheet.create({ texts: { flex: 1 } })

/** One bubble after the other, once. */
export function BubbleSequence({ bubbles, iconOf, card, leadIn, figure }: BubbleSequenceProps) {
  // Entries with neither text nor value are dropped before the index sets the timing, so a null
  // between two bubbles takes up no slot.
  const shown = bubbles?.flatMap((bubble) => (bubble?.text || bubble?.value ? [bubble] : []))
  if (!shown?.length) return null
  return (
    <View>
      {shown.map((bubble, i) => {
        const lines = bubbleLines(bubble)
        // The index is part of the key because bubbles may share a type or have none.
        return (
          <Bubble
            key={`${bubble.type} ${i}`}
            icon={iconOf(bubble.type)}
            delayInitial={FIRST_SHOWS + STEP * i}
            delayHold={FIRST_HIDES + STEP * i}
            containerStyles={card}
          >
            <View style={styles.texts}>
              {!!lines.leadIn && <Text {...leadIn}>{lines.leadIn}</Text>}
              {!!lines.figure && <Text {...figure}>{lines.figure}</Text>}
            </View>
          </Bubble>
        )
      })}
    </View>
  )
}
