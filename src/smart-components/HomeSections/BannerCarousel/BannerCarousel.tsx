/*
 * Turns a list of banners into slides of a ReanimatedCarousel, under a ghost loader while loading.
 * The carousel supplies its animated scroll position, which is passed to every slide together with
 * the slide's index. A chosen slide reports back through open, which records the tap and follows
 * the banner's link. Auto animation depends on the screen having focus.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { trackTapArticleSlide } from '@/analytics/tracking/home'
import { GhostLoaderArticleBanner } from '@/components/GhostLoader/GhostLoaderArticleBanner'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import {
  ReanimatedCarousel,
  type ReanimatedCarouselProps,
} from '@/components/ReanimatedCarousel/ReanimatedCarousel'
import { openLink } from '@/navigation/service/openLink'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { BannerCarouselArticle, type ArticleBanner } from './BannerCarouselArticle'

type BannerCarouselProps = {
  /**
   * Required even while loading, because its length is read on every render; pass an empty array
   * until the banners are known. Its order is the order of the slides.
   */
  articleBanners: ArticleBanner[]
  loading?: boolean
  /** The animation pauses while the screen is covered. */
  autoAnimationBehavior?: ReanimatedCarouselProps['autoAnimationBehavior']
  containerStyles?: StyleProp<ViewStyle>
}

/**
 * The position counts from one, unlike the slide index: index 0 of four banners is read out as 1
 * of 4.
 */
const hintOf = (title: string, position: number, count: number) =>
  translateTemplate`Opens banner carousel article ${title}, which is ${position} of ${count} items in list.`

/** A full-width carousel of articles and offers, each on its own background. */
export function BannerCarousel(props: BannerCarouselProps) {
  const { articleBanners, loading, autoAnimationBehavior, containerStyles } = props
  // Without focus the carousel is given null in place of the requested animation, and it gets the
  // requested one back when focus returns.
  const isFocused = useIsFocused()

  // The slide passes title, subtitle and index, but the tracking call takes the index before the
  // subtitle, so keep the two orders apart.
  const open = (title: string, subtitle: string, slideIndex: number) => {
    trackTapArticleSlide(title, slideIndex, subtitle)
    // The link is looked up by index in the current banners. A banner without a link still has its
    // tap tracked, but nothing opens.
    const link = articleBanners[slideIndex]?.link
    if (link) void openLink(link)
  }

  // An empty list leaves out the carousel but keeps the loader's container. A single banner gets
  // no bullets. Missing texts, colours and images become empty strings, and a banner without an id
  // is keyed by its index, so it is not followed if the order changes.
  return (
    <OverlayGhostLoader
      loading={loading}
      GhostLoaderComponent={<GhostLoaderArticleBanner />}
      containerStyles={containerStyles}
    >
      {articleBanners.length > 0 && (
        <ReanimatedCarousel
          length={articleBanners.length}
          autoAnimationBehavior={isFocused ? autoAnimationBehavior : null}
          showBullets={articleBanners.length > 1}
          bulletIndicatorContainerStyle={{ marginTop: Spacing.S }}
          bounces
        >
          {(animatedScrollX) =>
            articleBanners.map((banner, index) => (
              <BannerCarouselArticle
                key={banner.id ?? index}
                titleText={banner.title ?? ''}
                subtitleText={banner.subtitle ?? ''}
                buttonText={banner.buttonText ?? ''}
                buttonColor={banner.buttonColor ?? ''}
                buttonTextColor={banner.buttonTextColor ?? ''}
                titleTextColor={banner.titleTextColor ?? ''}
                subtitleTextColor={banner.subtitleTextColor ?? ''}
                underlineColor={banner.underlineColor ?? ''}
                image={{ uri: banner.image ?? '' }}
                accessibilityLabel={banner.accessibilityDescription ?? ''}
                accessibilityHint={hintOf(banner.title ?? '', index + 1, articleBanners.length)}
                articleBanners={articleBanners}
                slideIndex={index}
                animatedScrollX={animatedScrollX}
                bannerCarouselArticleTestId="banner-carousel-article"
                onSelectItem={open}
              />
            ))
          }
        </ReanimatedCarousel>
      )}
    </OverlayGhostLoader>
  )
}
