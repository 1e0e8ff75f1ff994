/*
 * Shows a picture or an animation beside a title, a subtitle and a link, leaving out the texts
 * that the content does not supply. Without an image there is no banner at all, even if there are
 * texts. Two refs and a flag tie the animation to the viewport: the first visible report starts
 * the player, the flag swallows later reports, and a refetch rewinds both. In light mode the
 * content may set the colours, while dark mode uses the theme's own.
 */
import { useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Image } from '@/components/Image/Image'
import { Icon } from '@/composer/components/Icon/Icon'
import { textOf } from '@/composer/pressOf'
import { useInViewport } from '@/composer/useInViewport'
import { useOnRefetch } from '@/composer/useOnRefetch'
import type { WidgetProps } from '@/composer/widget'
import { AnimationPlayer } from '@/platform/animationPlayer'
import type { AnimationHandle } from '@/platform/animationPlayer/types'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { ButtonLink } from '../ButtonLink/ButtonLink'
import { Row } from '../Row/Row'
import { TextWidget } from '../Text/TextWidget'

type ProductBannerProps = Partial<
  WidgetProps<{
    image: {
      url?: string
      position?: 'left' | 'right'
      /** Says that the URL points to a Lottie animation. */
      isLottie?: boolean
      accessibility?: { label?: string }
    }
    title: string
    subtitle: string
    cta: { text?: string; link?: string }
    color: string
    backgroundColor: string
  }>
>

const SIZE = 150
/**
 * The space above and below the picture. The texts have the same padding, so a long text makes the
 * banner taller instead of touching its edges.
 */
const INSET = Spacing.L + Spacing.S

const picture = { width: SIZE, height: SIZE }

const styles = StyleSheet.create({
  banner: {
    minHeight: SIZE + 2 * INSET,
    justifyContent: 'center',
    paddingHorizontal: SPACING_OUTSIDE,
  },
  dark: { borderBottomWidth: 1, borderBottomColor: Colours.BACKGROUND_DARK },
  row: { alignItems: 'stretch' },
  cell: { justifyContent: 'center' },
  texts: { paddingVertical: INSET },
  subtitle: { marginVertical: Spacing.M },
})

/** A product with a few words beside it. An animation plays once, when it is first seen. */
export function ProductBanner({ properties = {}, testID = 'product-banner' }: ProductBannerProps) {
  const { image, title, subtitle, cta } = properties
  const isDark = useIsDark()
  // Attached to the outer view for an animation only. With a still picture it stays null.
  const banner = useRef<ViewInstance>(null)
  const player = useRef<AnimationHandle>(null)
  // Kept in a ref, so that changing it causes no render and both callbacks read its latest value.
  const hasPlayed = useRef(false)

  useInViewport(banner, (isVisible) => {
    if (!isVisible || hasPlayed.current) return
    hasPlayed.current = true
    player.current?.play()
  })
  // The flag must be cleared together with the reset. Otherwise the next visible report would be
  // ignored and the rewound animation would stay at its start.
  useOnRefetch(() => {
    hasPlayed.current = false
    player.current?.reset()
  })

  // This return has to stay below the hooks, because React needs them in the same order on every
  // render, with or without an image.
  if (!image) return null
  const { position = 'left', isLottie, accessibility } = image
  const url = textOf(image.url) ?? ''
  // The || also replaces an empty string, so a blank colour from the content becomes white here
  // and red damask for the background.
  const color = isDark ? Colours.WHITE : properties.color || Colours.WHITE
  const backgroundColor = isDark
    ? Colours.BACKGROUND_DARK_ALTERNATIVE
    : properties.backgroundColor || Colours.RED_DAMASK
  // The picture comes first in the tree for both positions, and 'right' merely reverses the row.
  // The !! before each text matters, because a bare empty string inside a View is an error in
  // React Native.
  return (
    <View
      ref={isLottie ? banner : undefined}
      testID={testID}
      style={[styles.banner, isDark && styles.dark, { backgroundColor }]}
    >
      <Row
        direction={position === 'right' ? 'row-reverse' : 'row'}
        spacing={Spacing.M}
        growArray={[0, 1]}
        style={styles.row}
        childStyle={styles.cell}
      >
        {isLottie ? (
          <AnimationPlayer
            ref={player}
            source={{ uri: url }}
            loop={false}
            resizeMode="cover"
            style={picture}
            testID={`${testID}-${position}-lottie`}
          />
        ) : (
          <Image
            source={{ uri: url }}
            resizeMode="cover"
            accessibilityLabel={accessibility?.label}
            imageTestID={`${testID}-${position}-image`}
            style={picture}
          />
        )}
        <View style={styles.texts}>
          {!!title && (
            <TextWidget
              properties={{ text: title, size: 'h5', accessibility: { testID: `${testID}-title` } }}
              style={{ color }}
            />
          )}
          {!!subtitle && (
            <TextWidget
              properties={{ text: subtitle, size: 'sm', accessibility: { testID: `${testID}-subtitle` } }}
              style={[styles.subtitle, { color }]}
            />
          )}
          {!!cta?.link && (
            <ButtonLink
              properties={{
                text: cta.text,
                link: cta.link,
                variant: 'link',
                accessibility: { testID: `${testID}-button` },
              }}
              textStyle={{ color }}
              rightIcon={<Icon type="ChevronRight" size={18} color={{ light: color, dark: color }} />}
            />
          )}
        </View>
      </Row>
    </View>
  )
}
