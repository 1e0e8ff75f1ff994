import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { DrawerContainer } from '../Drawer/DrawerContainer'
import { Header } from '../Header/Header'
import { Screen, type ScreenProps } from '../Screen/Screen'
import { AnimatedText } from '../Text/AnimatedText'
import { Text } from '../Text/Text'

type ScrollableOverlayScreenProps = PropsWithChildren<{
  title?: string
  /** The overlay's heading. It also fades in beside the title once the overlay has scrolled up to it. */
  overlayTitle?: string
  overlayTitleAccessibilityLabel?: string
  overlayTitleAccessibilityHint?: string
  /** The content that the overlay scrolls over. */
  header?: ReactNode
  actionHeaderRight?: ReactNode
  analyticsName: ScreenProps['analyticsName']
  scrollableOverlayScreenTestId?: string
}>

/** How far one scrolls while the overlay's title fades in. */
const HEADER_THRESHOLD = 64
const PARALLAX = 0.96

const headerArea = { paddingTop: Spacing.S, paddingBottom: Spacing.L }
const titleLine = { flexDirection: 'row' } as const
// The title never shrinks. The overlay's title, which is not always visible, gets the remaining width.
const titleStyle = { flexShrink: 0, maxWidth: '100%' } as const
const overlayTitleStyle = { lineHeight: LineHeight.HEADING_ONE }

/** A page whose head drifts away slowly while the rest scrolls over it. */
export function ScrollableOverlayScreen(props: ScrollableOverlayScreenProps) {
  const { title, overlayTitle, scrollableOverlayScreenTestId: id } = props
  const scrolled = useSharedValue(0)
  const headerHeight = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.y))
  const drift = useAnimatedStyle(() => ({ transform: [{ translateY: PARALLAX * scrolled.get() }] }))
  const fade = useAnimatedStyle(() => {
    const end = headerHeight.get()
    const range = [end - HEADER_THRESHOLD, end]
    // The title stays hidden until the layout is measured, or it would flash.
    return { opacity: end && interpolate(scrolled.get(), range, [0, 1], Extrapolation.CLAMP) }
  })

  return (
    <Screen screenTestId={id} analyticsName={props.analyticsName}>
      <Header headerTestId={id && `${id}-header`} useInsets={false} right={props.actionHeaderRight}>
        <View style={titleLine}>
          <Text textTestId={id && `${id}-title`} fontStyle={FontStyle.HEADING_ONE} style={titleStyle}>
            {title}
          </Text>
          {!!overlayTitle && (
            <AnimatedText
              textTestId={id && `${id}-overlay-title`}
              fontStyle={FontStyle.HEADING_THREE}
              numberOfLines={1}
              style={[overlayTitleStyle, fade]}
            >
              {[' (', overlayTitle, ')']}
            </AnimatedText>
          )}
        </View>
      </Header>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <Animated.View
          style={[headerArea, drift]}
          onLayout={({ nativeEvent }) => {
            if (overlayTitle) headerHeight.set(nativeEvent.layout.height + HEADER_THRESHOLD)
          }}
        >
          {props.header}
        </Animated.View>
        <DrawerContainer
          drawerContainerTestId={id && `${id}-drawer-overlay`}
          heading={overlayTitle}
          headingAccessibilityLabel={props.overlayTitleAccessibilityLabel}
          headingAccessibilityHint={props.overlayTitleAccessibilityHint}
        >
          {props.children}
        </DrawerContainer>
      </Animated.ScrollView>
    </Screen>
  )
}
