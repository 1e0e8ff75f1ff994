/*
 * Shows a card whose visibility is one state flag, driven by two timers that start together on
 * mount. The first sets the flag, the second clears it, and `Fade` acts on the change. New delays
 * cancel both timers and start them again.
 */
import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useIsTablet } from '@/theme/viewport'
import { Fade } from '../Fade/Fade'
import { Text } from '../Text/Text'

type BubbleProps = PropsWithChildren<{
  icon?: ReactNode
  text?: string
  /** Milliseconds from mounting until it shows. */
  delayInitial?: number
  /** Milliseconds from mounting, not from showing, until it hides; 0 never. */
  delayHold?: number
  containerStyles?: StyleProp<ViewStyle>
  iconStyles?: StyleProp<ViewStyle>
}>

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    padding: Spacing.S,
    backgroundColor: Colours.KELP,
    borderRadius: BorderRadius.SMALL,
    opacity: 0.9,
  },
})

/** A small card that appears after a delay and can hide itself again. */
export function Bubble({
  icon,
  text,
  delayInitial = 0,
  delayHold = 0,
  containerStyles,
  iconStyles,
  children,
}: BubbleProps) {
  const isTablet = useIsTablet()
  const window = useWindowSize()
  // Without an initial delay the card is shown from the first render, not after a timer.
  const [isShown, setShown] = useState(delayInitial === 0)

  useEffect(() => {
    if (!delayInitial && !delayHold) return
    const show = setTimeout(() => setShown(true), delayInitial)
    // Both timers count from the same moment, so `delayHold` has to exceed `delayInitial`: 1000
    // and 7500 show the card for 6500 ms.
    const hide = delayHold ? setTimeout(() => setShown(false), delayHold) : undefined
    // Without this, timers set for earlier delays would still switch the card.
    return () => {
      clearTimeout(show)
      clearTimeout(hide)
    }
  }, [delayInitial, delayHold])

  // This comes after the hooks, which must run in the same order on every render. An icon alone
  // does not count as content.
  if (!children && !text) return null
  // A phone window of 400 gives 320, the fixed width on tablets.
  const width = isTablet ? 320 : window.width * 0.8
  return (
    <Fade visible={isShown}>
      <View style={[styles.card, { width, maxWidth: width }, containerStyles]}>
        {icon && <View style={iconStyles}>{icon}</View>}
        {children}
        {!!text && (
          <Text fontStyle={FontStyle.SMALL} display="dark">
            {text}
          </Text>
        )}
      </View>
    </Fade>
  )
}
