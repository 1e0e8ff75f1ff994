/*
 * Draws a dialog over a backdrop and animates it in and out as `show` changes. Two pieces of state
 * work together: `show` is the parent's wish, and `isGone` tells whether the closing movement is
 * over. Opening clears `isGone`; closing starts a timer that sets it, and then nothing is
 * rendered. The dialog never closes itself, so its buttons and `onEscape` must make the parent
 * change `show`.
 */
import { useEffect, useState, type PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useModalLayer } from '@/platform/modalLayer'
import { TopLayer } from '@/platform/topLayer'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Backdrop } from '../Backdrop/Backdrop'
import { MOVEMENT, PressShield } from '../Backdrop/PressShield'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { Text } from '../Text/Text'

/**
 * Buttons come as children and stay below the scrolling texts, so a long message cannot push them
 * out of the box.
 */
export type AlertProps = PropsWithChildren<{
  show?: boolean
  title?: string
  message?: string
  alertTestId?: string
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  /** Centred unless "left". */
  textAlignment?: 'left'
  /** Handles Escape and Android's back key. Without this handler they do nothing. */
  onEscape?: () => void
}>

const sheet = createStyles({
  layer: { position: 'absolute', inset: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: '80%',
    // On a tablet a full-width dialog would spread its few words too far apart.
    maxWidth: 480,
    maxHeight: '90%',
    paddingVertical: Spacing.ML,
    backgroundColor: Colours.BACKGROUND,
    borderRadius: BorderRadius.MEDIUM,
  },
  texts: { flexGrow: 0, flexShrink: 1, marginBottom: Spacing.ML },
  // The sides leave room for a cross in the corner.
  title: { marginHorizontal: Spacing.L, textAlign: 'center' },
  titleLeft: { marginLeft: SPACING_OUTSIDE, textAlign: 'left' },
  message: { marginTop: Spacing.S, marginHorizontal: SPACING_OUTSIDE, textAlign: 'center' },
  messageLeft: { textAlign: 'left' },
})

/**
 * A dialog that covers its parent. Its content stays mounted until it has faded out. Within a page, put it into `OverApp`,
 * or screen readers could leave it on Android.
 */
export function Alert(props: AlertProps) {
  const { show = false, alertTestId: id } = props
  const styles = useStyles(sheet)
  // Starts as true, so an alert that is first rendered with `show` false draws nothing.
  const [isGone, setGone] = useState(true)
  // The box begins slightly too large and invisible, then shrinks to its real size as it fades in.
  const scale = useSharedValue(1.1)
  const opacity = useSharedValue(0)
  const appearance = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }))

  // Must stay above the early return, as hooks have to run in the same order on every render.
  const modal = useModalLayer(show, props.onEscape)

  // The fade takes 120 ms and the scaling 240 ms, so a `MOVEMENT` below 240 would cut the closing
  // short.
  useEffect(() => {
    opacity.set(withTiming(show ? 1 : 0, { duration: 120 }))
    scale.set(withTiming(show ? 1 : 1.1, { duration: 240 }))
    if (show) {
      // Without this, the next close would find `isGone` still true and remove the dialog before
      // it could fade.
      setGone(false)
      return
    }
    const timer = setTimeout(() => setGone(true), MOVEMENT)
    // Reopening during the fade cancels the timer. Otherwise it would mark the open dialog as
    // gone, and its next close would have no animation.
    return () => clearTimeout(timer)
  }, [show, opacity, scale])

  // On the first render after opening, `isGone` is still true because the effect has not run yet,
  // so `show` must be checked too.
  if (isGone && !show) return null
  const isLeft = props.textAlignment === 'left'
  return (
    <TopLayer isModal={show}>
      <LiveRegion testID={id} {...modal} accessibilityLiveRegion="assertive" style={styles.layer}>
        <Backdrop show={show} backdropTestId={id} />
        <Animated.View style={[styles.box, appearance]}>
          <ScrollView style={styles.texts} alwaysBounceVertical={false}>
            <Text
              fontStyle={FontStyle.HEADING_FOUR}
              textTestId={`${id}-title`}
              accessibilityLabel={props.titleAccessibilityLabel}
              accessibilityHint={props.titleAccessibilityHint}
              style={[styles.title, isLeft && styles.titleLeft]}
            >
              {props.title}
            </Text>
            {!!props.message && (
              <Text textTestId={`${id}-message`} style={[styles.message, isLeft && styles.messageLeft]}>
                {props.message}
              </Text>
            )}
          </ScrollView>
          {props.children}
        </Animated.View>
      </LiveRegion>
      <PressShield isOpen={show} />
    </TopLayer>
  )
}
