import { use, useLayoutEffect, useState, type PropsWithChildren, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useModalLayer } from '@/platform/modalLayer'
import { windowSize } from '@/platform/size'
import { TopLayer } from '@/platform/topLayer'
import { Backdrop } from '../Backdrop/Backdrop'
import { MOVEMENT, PressShield } from '../Backdrop/PressShield'
import { DrawerBody } from './DrawerBody'
import { DrawerContainer } from './DrawerContainer'

export type DrawerProps = PropsWithChildren<{
  isOpen?: boolean
  /**
   * Called when the shopper wants to close the drawer. After a press on the backdrop the caller has to close it. After
   * a swipe it closes by itself, unless this returns false.
   */
  onClose?: () => boolean | void
  heading?: ReactNode
  /** Stays in view where the rest has to scroll. */
  footer?: ReactNode
  swipeToCloseEnabled?: boolean
  drawerTestId?: string
  /** The style of the sliding panel. */
  style?: StyleProp<ViewStyle>
  /** The style of the surface inside the panel. */
  surfaceStyle?: StyleProp<ViewStyle>
}>

const TRAVEL = windowSize().height
const SLIDE = { duration: 280, easing: Easing.out(Easing.cubic) }
/** How far a finger moves up or down before it drags the drawer. */
const DRAG_THRESHOLD = 30

const layer = { position: 'absolute', inset: 0, zIndex: 1 } as const
// Some of the backdrop stays visible, so that a press on it can close the drawer.
const panel = { position: 'absolute', bottom: 0, left: 0, right: 0, maxHeight: '90%' } as const
const surface = { flexShrink: 1 }

/**
 * Slides up over the app, whose pages must be its earlier siblings: they are unreachable while it is open. Within a page,
 * put it into `OverApp`, or it would leave out the header and the tabs.
 */
export function Drawer({
  isOpen = false,
  onClose,
  swipeToCloseEnabled = true,
  drawerTestId: id,
  ...props
}: DrawerProps) {
  const [isHidden, setHidden] = useState(true)
  const offset = useSharedValue(TRAVEL)
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))
  const insets = use(SafeAreaInsetsContext)
  const clear = { paddingBottom: insets?.bottom, paddingLeft: insets?.left, paddingRight: insets?.right }
  const modal = useModalLayer(isOpen && !isHidden, onClose)

  useLayoutEffect(() => {
    offset.set(withTiming(isOpen ? 0 : TRAVEL, SLIDE))
    if (isOpen) {
      setHidden(false)
      return
    }
    // The animation may end early, and the shield has to stay: see `MOVEMENT`.
    const timer = setTimeout(() => setHidden(true), MOVEMENT)
    return () => clearTimeout(timer)
  }, [offset, isOpen])

  const release = (velocity: number) => {
    const isClosing = velocity > 0 && onClose?.() !== false
    const spring = { velocity, overshootClamping: true }
    offset.set(
      withSpring(isClosing ? TRAVEL : 0, spring, (isFinished) => {
        if (isFinished && isClosing) scheduleOnRN(setHidden, true)
      }),
    )
  }
  const drag = Gesture.Pan()
    .enabled(swipeToCloseEnabled)
    .activeOffsetY([-DRAG_THRESHOLD, DRAG_THRESHOLD])
    .onUpdate((event) => offset.set(Math.max(0, event.translationY)))
    .onEnd((event, isFinished) => scheduleOnRN(release, isFinished ? event.velocityY : 0))

  if (isHidden) return null
  return (
    <TopLayer isModal={isOpen}>
      <View
        testID={id && `${id}-container`}
        {...modal}
        // On Android the shield at the end stops presses, but not drags.
        style={[layer, { pointerEvents: isOpen ? 'auto' : 'none' }]}
      >
        <Backdrop backdropTestId={id} show={isOpen} onPress={onClose} />
        <GestureDetector gesture={drag}>
          <Animated.View testID={id && `${id}-content-container`} style={[panel, props.style, slide]}>
            <DrawerContainer
              drawerContainerTestId={id}
              heading={props.heading}
              showIndicator={swipeToCloseEnabled}
              style={[surface, clear, props.surfaceStyle]}
            >
              <DrawerBody>{props.children}</DrawerBody>
              {props.footer}
            </DrawerContainer>
          </Animated.View>
        </GestureDetector>
      </View>
      <PressShield isOpen={isOpen} />
    </TopLayer>
  )
}
