import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { inert } from '@/platform/inert'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'

type OverlayContainerProps = PropsWithChildren<{
  overlay?: ReactNode
  showOverlay?: boolean
  /** The opacity of the layer while it is shown. */
  opacity?: number
  /**
   * Leaves the children to screen readers and keyboards, which would otherwise lose their place. The children then have
   * to ignore presses themselves.
   */
  keepsFocus?: boolean
  overlayContainerTestId?: string
  /** Applied last to the layer. */
  containerStyles?: StyleProp<ViewStyle>
}>

const FADE = 320
const fill = { flex: 1 }

/** What the layers of the outer containers do: one of them is shown, or is still fading out. */
const CoverContext = createContext<'shown' | 'leaving' | undefined>(undefined)

const sheet = createStyles({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.BACKGROUND,
  },
})

type LayerProps = Pick<OverlayContainerProps, 'overlay' | 'opacity' | 'containerStyles'> & {
  isShown: boolean
  /** False for a layer that appears at once, because its children have not been visible until now. */
  fadesIn: boolean
  /** False for a layer that stays until another one has appeared over it. */
  fadesOut: boolean
  testID?: string
  onGone: () => void
}

function Layer(props: LayerProps) {
  const { isShown, fadesIn, fadesOut, opacity = 1, overlay, containerStyles, testID, onGone } = props
  const styles = useStyles(sheet)
  const current = useSharedValue(fadesIn ? 0 : opacity)
  const fade = useAnimatedStyle(() => ({ opacity: current.get() }))
  const leave = useEffectEvent(onGone)

  useEffect(() => {
    current.set(withTiming(isShown || !fadesOut ? opacity : 0, { duration: FADE }))
    if (isShown) return undefined
    const end = setTimeout(() => leave(), FADE)
    return () => clearTimeout(end)
  }, [current, isShown, fadesOut, opacity])

  return (
    <Animated.View
      testID={testID}
      style={[styles.layer, { pointerEvents: isShown ? 'auto' : 'none' }, fade, containerStyles]}
    >
      {overlay}
    </Animated.View>
  )
}

/** Fades a layer in and out over its children. The children can already be pressed while it fades out. */
export function OverlayContainer(props: OverlayContainerProps) {
  const { showOverlay = false, keepsFocus = false, overlayContainerTestId: id, children, ...layer } = props
  // The layer is unmounted after fading. If it were only transparent, screen readers and Tab would still reach it.
  const [isThere, setThere] = useState(showOverlay)
  const [fadesIn, setFadesIn] = useState(!showOverlay)
  if (showOverlay && !isThere) setThere(true)
  // If one layer faded in while another fades out, the unfinished content below would show through both.
  const outerCover = use(CoverContext)
  const cover = showOverlay || outerCover === 'shown' ? 'shown' : isThere ? 'leaving' : outerCover

  return (
    <View testID={id} style={fill}>
      {isThere && (
        <Layer
          {...layer}
          isShown={showOverlay}
          fadesIn={fadesIn && !outerCover}
          fadesOut={outerCover !== 'shown'}
          testID={id && `${id}-animated`}
          onGone={() => {
            setThere(false)
            setFadesIn(true)
          }}
        />
      )}
      <View style={fill} {...inert(showOverlay && !keepsFocus)}>
        <CoverContext value={cover}>{children}</CoverContext>
      </View>
    </View>
  )
}
