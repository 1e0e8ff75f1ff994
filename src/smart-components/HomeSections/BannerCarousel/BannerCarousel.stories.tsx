/*
 * Registers the catalogue entries for BannerCarousel, with four sample banners. The banners are
 * put together from shared pieces, and WrappedBannerCarousel places the carousel on a scrolling
 * screen with defaults that a story can replace. The playground story feeds it from the
 * catalogue's controls, so banners, loading state and animation can be changed while it is shown.
 */
import { boolean, group, object, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { appUrl } from '@/navigation/service/appLinks'
import { origin } from '@/platform/origin'
import { BannerCarousel } from './BannerCarousel'

type CarouselProps = ComponentProps<typeof BannerCarousel>

/**
 * The index becomes the last digit of the id, which the carousel uses as the React key, so it must
 * differ for each banner. The theme picks the image: 'food-drink' gives food-drink-600x600.svg.
 */
const common = (index: number, theme: string) => ({
  id: `c41d7d52-90b5-4f0e-8a55-1f6e2b9c3d0${index}`,
  buttonText: 'Shop now',
  image: `${origin()}/media/banner/${theme}-600x600.svg`,
})
/**
 * For banners on a light background. Spread it before a banner's own colours, as the later
 * property wins: the third sample replaces the green underline with a white one this way.
 */
const green = { titleTextColor: '#00594C', subtitleTextColor: '#00594C', underlineColor: '#00594C' }

/**
 * The first banner sets white text itself, because its background is the very green that the
 * others use for their text.
 */
const sampleBanners: CarouselProps['articleBanners'] = [
  {
    ...common(1, 'vitamins-supplements'),
    title: 'New Lower Prices',
    subtitle: 'On over 100 wellness products',
    accessibilityDescription: 'New Lower Prices banner',
    link: appUrl('home/shop/offers/new-lower-prices'),
    backgroundColor: '#00594C',
    titleTextColor: '#FFF',
    subtitleTextColor: '#FFF',
    underlineColor: '#FFF',
  },
  {
    ...common(2, 'food-drink'),
    ...green,
    title: 'Buy 1 Get 1 Half Price',
    subtitle: 'Mix & match across your wellness favourites',
    accessibilityDescription: 'Blue Monday Banner',
    link: appUrl('home/shop/offers/buy-one-get-one-half-price'),
    backgroundColor: '#D4E4F2',
  },
  {
    ...common(3, 'skin-care'),
    ...green,
    title: 'Spring ready skincare',
    subtitle: 'Put your best face forward',
    accessibilityDescription: 'Gut Health banner',
    link: appUrl('home/shop/health-wellness/gut-health'),
    backgroundColor: '#FFC9C2',
    underlineColor: '#FFF',
  },
  {
    ...common(4, 'sports-nutrition'),
    ...green,
    title: 'Fernhall',
    subtitle: 'Protein starting from just £9',
    accessibilityDescription: 'Manuka Honey Banner',
    link: appUrl('home/shop/food-drink/honey-jams-spreads/honey/manuka-honey'),
    backgroundColor: '#D4E4F2',
  },
]

/**
 * The props are spread last so that they override the sample banners and the loading state. An
 * explicit undefined overrides too, and the carousel cannot do without its array of banners.
 */
const WrappedBannerCarousel = (props: Partial<CarouselProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-banner-carousel-container">
    <ScrollView>
      <BannerCarousel articleBanners={sampleBanners} loading={false} {...props} />
    </ScrollView>
  </Screen>
)

// In the playground, the keys of the animation choice are the labels and the values are what the
// carousel receives, with null for no animation.
group('Components|BannerCarousel')
  .add('default', () => <WrappedBannerCarousel />)
  .add('autoScroll true', () => <WrappedBannerCarousel />)
  .add('previewNext true', () => <WrappedBannerCarousel />)
  .add('playground', () => (
    <WrappedBannerCarousel
      articleBanners={object('articleBanners', sampleBanners)}
      loading={boolean('loading', false)}
      autoAnimationBehavior={select<CarouselProps['autoAnimationBehavior']>('AnimationType', null, {
        autoScroll: 'autoScroll',
        previewNext: 'previewNext',
        none: null,
      })}
    />
  ))
