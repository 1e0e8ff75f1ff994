/*
 * Catalogue stories that show the carousel section with four sample articles. Each story renders
 * the wrapper, which puts the section on a scrollable screen and hands it the samples and a card
 * renderer. Props given to the wrapper replace these defaults, which is how the playground
 * connects its controls.
 */
import { boolean, group, object, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { CarouselCard } from '@/components/CarouselCard/CarouselCard'
import { Screen } from '@/components/Screen/Screen'
import { appUrl } from '@/navigation/service/appLinks'
import { origin } from '@/platform/origin'
import { CarouselSection } from './CarouselSection'

/**
 * The index must be a single digit, so that the last group keeps its twelve characters: idOf(1)
 * ends in 6b01.
 */
const idOf = (index: number) => `5f0c7a34-2a6d-4a53-9b0e-3d1c8e7f6b0${index}`
/**
 * The theme is the start of the file name: cover('food-drink') ends in
 * /media/banner/food-drink-800x400.svg.
 */
const cover = (theme: string) => `${origin()}/media/banner/${theme}-800x400.svg`

const sampleArticles = [
  {
    id: idOf(1),
    title: 'Five tasty alternatives to coffee you must try',
    preview:
      'Looking for a caffeine-free change from your usual brew? Try one of these alternatives that can still get you going',
    coverImage: cover('food-drink'),
    link: appUrl('home/coffee-alternatives'),
    buttonText: 'View seasonal articles',
  },
  {
    id: idOf(2),
    title: 'Top 9 Collagen Benefits',
    preview: 'Find out what collagen does to the skin and several main collagen benefits...',
    coverImage: cover('skin-care'),
    link: appUrl('home/leafline/articles?tag=seasonal'),
    buttonText: 'View seasonal articles',
  },
  {
    id: idOf(3),
    title: 'Perimenopause Survival Kit - Intimacy',
    preview:
      "If there's one thing anyone undergoing all of the wonderful symptoms of perimenopause needs, it's a smile.",
    coverImage: cover('natural-beauty'),
    link: appUrl('home/shop/natural-beauty/sexual-wellness'),
    buttonText: 'Shop Fernhall',
  },
  {
    id: idOf(4),
    title: 'Natural treatments for gout',
    preview: 'Find out about some natural treatments to help with gout',
    coverImage: cover('vitamins-supplements'),
    link: appUrl('home/gout'),
    buttonText: null,
  },
]
/**
 * Partial, because articles edited in the playground may lack fields. The renderer therefore
 * checks what it needs.
 */
type Article = Partial<(typeof sampleArticles)[number]>
type SectionProps = ComponentProps<typeof CarouselSection<Article>>

/**
 * An article without a title, id or preview gets no card, while a missing cover image becomes an
 * empty uri. The key has to be set here, because the section puts the results into an array as
 * they are.
 */
const renderItem: SectionProps['renderItem'] = ({ item, animatedScrollX, index }) =>
  item.title && item.id && item.preview ? (
    <CarouselCard
      key={item.id}
      testId="test-1"
      titleText={item.title}
      previewText={item.preview}
      image={{ uri: item.coverImage ?? '' }}
      accessibilityLabel={item.title}
      accessibilityHint=""
      slideIndex={index}
      animatedScrollX={animatedScrollX}
    />
  ) : null

/**
 * The spread comes last, so that a story's own items, loading or renderItem win over the samples.
 */
const WrappedCarouselSection = (props: Partial<SectionProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-articles-carousel-container">
    <ScrollView>
      <CarouselSection items={sampleArticles} loading={false} renderItem={renderItem} {...props} />
    </ScrollView>
  </Screen>
)

// The playground's animation control maps its labels to prop values: none stands for null, which
// is also the starting value.
group('Components|CarouselSection')
  .add('default', () => <WrappedCarouselSection />)
  .add('autoScroll true', () => <WrappedCarouselSection />)
  .add('previewNext true', () => <WrappedCarouselSection />)
  .add('playground', () => (
    <WrappedCarouselSection
      items={object<Article[]>('articles', sampleArticles)}
      loading={boolean('loading', false)}
      autoAnimationBehavior={select<SectionProps['autoAnimationBehavior']>('AnimationType', null, {
        autoScroll: 'autoScroll',
        previewNext: 'previewNext',
        none: null,
      })}
    />
  ))
