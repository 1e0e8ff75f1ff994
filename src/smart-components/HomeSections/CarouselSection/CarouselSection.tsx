/*
 * Shows a list of items as a carousel, with an optional heading above and a ghost loader while
 * loading. The carousel hands its scroll offset to a child function, which passes it on to
 * renderItem together with the item and its index. What a slide looks like is thus up to the
 * caller, while this component decides on heading, bullets and animation.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import {
  ReanimatedCarousel,
  type ReanimatedCarouselProps,
} from '@/components/ReanimatedCarousel/ReanimatedCarousel'
import { Text } from '@/components/Text/Text'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { GhostLoaderTopArticles } from './GhostLoaderTopArticles'

type CarouselSectionProps<T> = {
  title?: string
  /**
   * The index given to renderItem counts positions in this list, and its length is also the length
   * given to the carousel, even when renderItem returns null for an item. The elements returned
   * need keys of their own.
   */
  items: T[]
  /** Renders an item's slide. It gets the carousel's scroll offset, so that the slide can animate with it. */
  renderItem(slide: { item: T; animatedScrollX: SharedValue<number>; index: number }): ReactNode
  loading?: boolean
  /** The animation pauses while the screen is covered. */
  autoAnimationBehavior?: ReanimatedCarouselProps['autoAnimationBehavior']
  showBullets?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

const heading = { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.S }

/** Slides under a heading. */
export function CarouselSection<T>(props: CarouselSectionProps<T>) {
  const { title, items, renderItem, loading, showBullets = true } = props
  // Without focus the carousel gets null as its animation; the caller's choice returns with the
  // focus.
  const isFocused = useIsFocused()
  return (
    <OverlayGhostLoader loading={loading} GhostLoaderComponent={<GhostLoaderTopArticles />}>
      <View testID="top-articles-carousel-container" style={props.containerStyle}>
        {!!title && items.length > 0 && (
          <Text
            textTestId="top-articles-section-title"
            fontStyle={FontStyle.HEADING_TWO}
            accessibilityRole="header"
            style={heading}
          >
            {title}
          </Text>
        )}
        <ReanimatedCarousel
          length={items.length}
          autoAnimationBehavior={isFocused ? props.autoAnimationBehavior : null}
          showBullets={showBullets && items.length > 1}
          bounces
        >
          {(animatedScrollX) => items.map((item, index) => renderItem({ item, animatedScrollX, index }))}
        </ReanimatedCarousel>
      </View>
    </OverlayGhostLoader>
  )
}
