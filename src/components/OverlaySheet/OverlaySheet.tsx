/*
 * Shows a page under a header and slides a second layer over that page when `open` is true. A
 * layout effect turns `open` into an animated number from 0 (closed) to 1 (open), and the animated
 * style derives both the sheet's position and its visibility from it. The header is measured on
 * layout, and the sheet is padded by that height so that its content starts below the title. Which
 * layer is inert follows `open` at once, without waiting for the slide. The parent owns `open`;
 * nothing here changes it.
 */
import { useLayoutEffect, useState, type PropsWithChildren, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { inert } from '@/platform/inert'
import { useFocusReturn } from '@/platform/modalLayer'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { PressShield } from '../Backdrop/PressShield'
import { Header } from '../Header/Header'
import { Text } from '../Text/Text'

export type OverlaySheetProps = PropsWithChildren<{
  open?: boolean
  title?: string
  /**
   * Labels and hints sit on the text they describe, so they have no effect when that text is
   * missing or empty.
   */
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  subtitle?: string
  subtitleAccessibilityLabel?: string
  subtitleAccessibilityHint?: string
  /** At the end of the subtitle's line. */
  controls?: ReactNode
  /** The sheet's content. The next two props also belong to the sheet. */
  content?: ReactNode
  overlayTitle?: string
  overlayHeaderRight?: ReactNode
  /**
   * The base of the other test IDs: `x` gives `x-title-text` for the page's title and `x-title`
   * for the sheet's.
   */
  overlaySheetTestId?: string
}>

/**
 * Used in both directions. The curve starts fast and slows to a halt: at half the time the slide
 * is 1 - 0.5³ = 87.5% done.
 */
const SLIDE = { duration: 300, easing: Easing.out(Easing.cubic) }

/**
 * The stacking order carries the effect. The sheet (1) lies over the page and the header (2) over
 * the sheet, whose upper part is hidden by the header's background.
 */
const sheet = createStyles({
  // The closed sheet is parked above the container, and must not cover what is there.
  container: { flex: 1, overflow: 'hidden' },
  header: {
    zIndex: 2,
    paddingHorizontal: SPACING_OUTSIDE,
    paddingBottom: Spacing.M,
    backgroundColor: Colours.BACKGROUND,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.S },
  subtitle: { color: Colours.MEDIUM_GREY },
  controls: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  page: { flex: 1 },
  sheet: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: Colours.BACKGROUND },
})

/** A page below its title, and a sheet that slides down over the page from behind the title. */
export function OverlaySheet(props: OverlaySheetProps) {
  const { open = false, overlaySheetTestId: id } = props
  const styles = useStyles(sheet)
  // Undefined until the first layout, so the sheet has no top padding before that. It is measured
  // because the title may wrap and the subtitle or controls may be absent.
  const [headerHeight, setHeaderHeight] = useState<number>()
  // The sheet travels by the window's height. With 800, a `shown` of 0 puts it at -800, 0.25 at
  // -600 and 1 at 0. That clears the container as long as the container is no taller than the
  // window.
  const { height } = useWindowSize()
  useFocusReturn(open)
  const shown = useSharedValue(0)
  const slide = useAnimatedStyle(() => ({
    display: shown.get() === 0 ? 'none' : 'flex',
    transform: [{ translateY: (shown.get() - 1) * height }],
  }))

  // `shown` begins at 0, so a sheet that mounts open slides in too. A change in mid-slide
  // continues from the current position. On closing, `display` turns to `none` only at exactly 0,
  // which keeps the sheet visible until the slide has ended.
  useLayoutEffect(() => {
    shown.set(withTiming(open ? 1 : 0, SLIDE))
  }, [shown, open])

  // Page and sheet content both stay mounted whatever `open` says, so each keeps its state while
  // the other is in use.
  return (
    <View style={styles.container}>
      <View
        testID={id && `${id}-header-container`}
        style={styles.header}
        onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
      >
        {!!props.title && (
          <Text
            textTestId={id && `${id}-title-text`}
            fontStyle={FontStyle.HEADING_TWO}
            numberOfLines={2}
            accessibilityRole="header"
            accessibilityLabel={props.titleAccessibilityLabel}
            accessibilityHint={props.titleAccessibilityHint}
          >
            {props.title}
          </Text>
        )}
        <View style={styles.line}>
          {!!props.subtitle && (
            <Text
              textTestId={id && `${id}-subtitle-text`}
              fontStyle={FontStyle.EXTRA_LARGE}
              accessibilityRole="header"
              accessibilityLabel={props.subtitleAccessibilityLabel}
              accessibilityHint={props.subtitleAccessibilityHint}
              style={styles.subtitle}
            >
              {props.subtitle}
            </Text>
          )}
          {props.controls && (
            <View testID={id && `${id}-controls-container`} style={styles.controls}>
              {props.controls}
            </View>
          )}
        </View>
      </View>
      <View style={styles.page} {...inert(open)}>
        {props.children}
      </View>
      <Animated.View
        testID={id && `${id}-content-container`}
        style={[styles.sheet, { paddingTop: headerHeight }, slide]}
      >
        {/* `inert` cannot go on the animated view, which keeps the first ref that it gets. */}
        <View style={styles.page} {...inert(!open)}>
          <Header headerTestId={id} useInsets={false} right={props.overlayHeaderRight}>
            {!!props.overlayTitle && (
              <Text textTestId={id && `${id}-title`} fontStyle={FontStyle.HEADING_FIVE}>
                {props.overlayTitle}
              </Text>
            )}
          </Header>
          <View style={styles.page}>{props.content}</View>
        </View>
      </Animated.View>
      <PressShield isOpen={open} />
    </View>
  )
}
