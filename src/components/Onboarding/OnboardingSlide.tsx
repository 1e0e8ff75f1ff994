import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { usePageWidth } from '@/platform/size'
import { normalizeSize } from '@/theme/normalizeSize'
import { formColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Image } from '../Image/Image'
import type { ImageSource } from '../Image/imageSource'
import { Text } from '../Text/Text'

export type OnboardingSlideProps = {
  title: string
  titleAccessibilityLabel: string
  titleAccessibilityHint: string
  description: string
  image: ImageSource
  /** Under the description. */
  secondaryContent?: ReactNode
  renderActions(): ReactNode
  /** The pager's scroll offset, in points. Without it the slide has no parallax effect. */
  animatedScrollX?: SharedValue<number>
  /** The slide's place in the pager. */
  slideIndex: number
  onboardingSlideTestID: string
}

const styles = StyleSheet.create({
  // The content scrolls if it does not fit: on a small phone, in landscape or with large text.
  slide: { flexGrow: 1 },
  content: { flexGrow: 1, flexShrink: 0, paddingHorizontal: Spacing.ML, paddingTop: Spacing.L },
  texts: { flexShrink: 0, gap: Spacing.M },
  description: { maxWidth: '82%' },
  picture: { flexGrow: 1, minHeight: normalizeSize(140), justifyContent: 'flex-end' },
  image: { flexGrow: 1, marginVertical: Spacing.M },
  actions: { ...formColumn, paddingBottom: Spacing.M },
})

/** A slide has faded out completely at this fraction of a page from its resting place. */
const FADE_DISTANCE = 0.4

/** Returns a style that moves ahead of the page by a fraction of its width, and fades as it goes. */
function useParallax({ slideIndex, animatedScrollX }: OnboardingSlideProps, width: number, lead: number) {
  return useAnimatedStyle(() => {
    if (!animatedScrollX) return { opacity: 1 }
    const pages = animatedScrollX.get() / width - slideIndex
    return {
      opacity: Math.max(0, 1 - Math.abs(pages) / FADE_DISTANCE),
      transform: [{ translateX: -lead * width * pages }],
    }
  })
}

/** A full-width onboarding page. Its background is light in both colour schemes, so its text is dark. */
export function OnboardingSlide(props: OnboardingSlideProps) {
  const { onboardingSlideTestID: id } = props
  const width = usePageWidth()
  const textStyle = useParallax(props, width, 0.7)
  const pictureStyle = useParallax(props, width, 0.4)

  return (
    <ScrollView
      testID={id}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      style={{ width }}
      contentContainerStyle={styles.slide}
    >
      <View style={styles.content}>
        <Animated.View style={[styles.texts, textStyle]}>
          <Text
            textTestId={`${id}-title`}
            fontStyle={FontStyle.HEADING_ONE}
            display="dark"
            accessibilityRole="header"
            accessibilityLabel={props.titleAccessibilityLabel}
            accessibilityHint={props.titleAccessibilityHint}
          >
            {props.title}
          </Text>
          <View>
            <Text
              textTestId={`${id}-description`}
              fontStyle={FontStyle.MEDIUM}
              display="dark"
              style={styles.description}
            >
              {props.description}
            </Text>
            {props.secondaryContent}
          </View>
        </Animated.View>
        <Animated.View style={[styles.picture, pictureStyle]}>
          <Image
            source={props.image}
            resizeMode="contain"
            imageTestID={`${id}-image`}
            accessible={false}
            accessibilityIgnoresInvertColors
            style={styles.image}
          />
        </Animated.View>
      </View>
      <View testID={`${id}-actions-container`} style={styles.actions}>
        {props.renderActions()}
      </View>
    </ScrollView>
  )
}
