/*
 * Shows a title, a subtitle and two pictures in a frame that clips them, and opens the frame when
 * the banner comes into sight. The visibility check records its result in a ref and calls
 * `reveal`, and so does a return of focus, which needs that recorded result. A refetch of the page
 * closes the frame again. The height lives in a shared value, so the animation runs without
 * rendering the component again.
 */
import { useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useInViewport } from '@/composer/useInViewport'
import { useOnRefetch } from '@/composer/useOnRefetch'
import type { WidgetProps } from '@/composer/widget'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { Colours, type ColourPair } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { ImageWidget, type ImageProperties } from '../Image/ImageWidget'
import { TextWidget } from '../Text/TextWidget'

type Picture = ImageProperties['image']

type AnimatedBannerProps = Partial<
  WidgetProps<{
    title: string
    subtitle: string
    background: Partial<ColourPair>
    imageTop: Picture
    imageBottom: Picture
  }>
>

/**
 * Closed, the frame is 240 high, and the bottom picture, which is drawn later, covers the top one.
 * Open, it is 200 + 240 = 440 high, so the top picture takes 0 to 200 and the bottom one 200 to
 * 440, without overlap. Changing either number changes both states.
 */
const HEIGHT_TOP = 200
const HEIGHT_BOTTOM = 240
const REVEAL = { duration: 500 }

const sheet = createStyles({
  banner: { paddingVertical: Spacing.M },
  text: {
    paddingHorizontal: Spacing.M,
    marginBottom: Spacing.S,
    color: { light: Colours.OFF_BLACK, dark: Colours.WHITE },
  },
  pictures: { width: '100%', overflow: 'hidden' },
  top: { position: 'absolute', top: 0, width: '100%', alignItems: 'center' },
  bottom: { position: 'absolute', bottom: 0, width: '100%', alignItems: 'center' },
})

const picture = (image: Picture, height: number) => (
  <View style={{ maxWidth: '100%' }}>
    <ImageWidget properties={{ image, fit: { fitType: { value: 'fillHeight' }, height } }} />
  </View>
)

/** Two pictures, one behind the other until the banner is seen for the first time. */
export function AnimatedBanner({ properties = {}, testID = 'animated-banner' }: AnimatedBannerProps) {
  const { title, subtitle, background, imageTop, imageBottom } = properties
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  const banner = useRef<ViewInstance>(null)
  // A ref, because the value is only read in callbacks and no output depends on it.
  const isInView = useRef(false)
  const height = useSharedValue(HEIGHT_BOTTOM)
  const frame = useAnimatedStyle(() => ({ height: height.get() }))

  const reveal = () => {
    // Leaving the viewport does nothing here, so an open banner stays open, even when its growth
    // pushes its lower edge out of the window.
    if (isInView.current) height.set(withTiming(HEIGHT_TOP + HEIGHT_BOTTOM, REVEAL))
  }
  useInViewport(banner, (isVisible) => {
    isInView.current = isVisible
    reveal()
  })
  useOnFocus(reveal)
  // The frame closes at once, without animation. `isInView` keeps its value, so the next focus can
  // open a banner that never left the window.
  useOnRefetch(() => {
    cancelAnimation(height)
    height.set(HEIGHT_BOTTOM)
  })

  // This check has to follow the hooks, which must run on every render. Without a background, the
  // banner appears in dark mode only.
  if (!imageTop || !imageBottom || !(isDark || background)) return null
  const backgroundColor = isDark ? Colours.BACKGROUND_DARK_ALTERNATIVE : background?.light
  return (
    <View ref={banner} testID={testID} style={[styles.banner, { backgroundColor }]}>
      <TextWidget properties={{ text: title, size: 'h3', align: 'center' }} style={styles.text} />
      <TextWidget properties={{ text: subtitle, size: 'sm', align: 'center' }} style={styles.text} />
      <Animated.View testID={`${testID}-pictures`} style={[styles.pictures, frame]}>
        <View testID="topImage" style={styles.top}>
          {picture(imageTop, HEIGHT_TOP)}
        </View>
        <View style={styles.bottom}>{picture(imageBottom, HEIGHT_BOTTOM)}</View>
      </Animated.View>
    </View>
  )
}
