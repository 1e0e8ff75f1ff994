/*
 * Shows the carousel in the catalogue with four fixed articles as slides. The wrapper gives the
 * carousel a render function, which receives the shared scroll offset and hands it to each card
 * together with the card's index. The playground story picks the automatic movement through a
 * select control.
 */
import { group, select } from '@catalogue'
import { ScrollView } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { origin } from '@/platform/origin'
import { syncNoop } from '@/utils/noop'
import { CarouselCard } from '../CarouselCard/CarouselCard'
import { Screen } from '../Screen/Screen'
import { ReanimatedCarousel, type ReanimatedCarouselProps } from './ReanimatedCarousel'

/**
 * Only `id` is required. An article without a title yields no card, and a missing preview or image
 * becomes an empty string.
 */
type Article = { id: string; title?: string; preview?: string; coverImage?: string }
/**
 * Taken from the component's props, so the type checker holds the select options to the values
 * that the carousel accepts.
 */
type AutoAnimation = ReanimatedCarouselProps['autoAnimationBehavior']

/**
 * Builds the address from the platform's origin: `cover('skin-care')` gives that origin followed
 * by `/media/banner/skin-care-800x400.svg`.
 */
const cover = (theme: string) => `${origin()}/media/banner/${theme}-800x400.svg`

/**
 * Each entry has a title, so four articles give four slides. The carousel is told
 * `articles.length`, which would count an untitled article too, although no card is rendered for
 * it.
 */
const articles: Article[] = [
  {
    id: '0b9e6c62-7c0c-4b3e-9d0f-6b1f2f3c8a01',
    title: 'Five teas for a calmer evening',
    preview: 'Camomile is only the beginning. These blends help you to wind down.',
    coverImage: cover('food-drink'),
  },
  {
    id: '0b9e6c62-7c0c-4b3e-9d0f-6b1f2f3c8a02',
    title: 'How much vitamin D do you need in winter?',
    preview:
      'From October to March the sun is too low for your skin to make its own. What to look for on the label.',
    coverImage: cover('vitamins-supplements'),
  },
  {
    id: '0b9e6c62-7c0c-4b3e-9d0f-6b1f2f3c8a03',
    title: 'A skin care routine in three steps',
    preview: 'Cleanse, treat, protect.',
    coverImage: cover('skin-care'),
  },
  {
    id: '0b9e6c62-7c0c-4b3e-9d0f-6b1f2f3c8a04',
    title: 'Getting started with plant protein',
    preview: 'Pea, soya or hemp? We compare taste, texture and what is in them.',
    coverImage: cover('sports-nutrition'),
  },
]

type ItemArticleProps = { article: Article; index: number; animatedScrollX: SharedValue<number> }

/**
 * The check is for truthiness, so an empty title counts as missing as well.
 */
const ItemArticle = ({ article, index, animatedScrollX }: ItemArticleProps) =>
  article.title ? (
    <CarouselCard
      testId="test-1"
      animatedScrollX={animatedScrollX}
      accessibilityHint=""
      accessibilityLabel={article.title}
      onSelectItem={syncNoop()}
      slideIndex={index}
      titleText={article.title}
      previewText={article.preview ?? ''}
      image={{ uri: article.coverImage ?? '' }}
    />
  ) : null

/**
 * The slides are given as a function because the carousel itself creates the scroll offset that
 * the cards need. While `autoAnimationBehavior` is undefined, the carousel starts no timer.
 */
const WrappedReanimatedCarousel = ({ autoAnimationBehavior }: { autoAnimationBehavior?: AutoAnimation }) => (
  <Screen analyticsName={null} screenTestId="storybook-reanimated-carousel-container">
    <ScrollView>
      <ReanimatedCarousel length={articles.length} autoAnimationBehavior={autoAnimationBehavior}>
        {(animatedScrollX) =>
          articles.map((article, index) => (
            <ItemArticle key={article.id} article={article} index={index} animatedScrollX={animatedScrollX} />
          ))
        }
      </ReanimatedCarousel>
    </ScrollView>
  </Screen>
)

// The `none` option maps to undefined, which is also the initial value, so the playground starts
// without automatic movement.
group('Components|ReanimatedCarousel')
  .add('default', () => <WrappedReanimatedCarousel />)
  .add('autoScroll true', () => <WrappedReanimatedCarousel />)
  .add('previewNext true', () => <WrappedReanimatedCarousel />)
  .add('playground', () => (
    <WrappedReanimatedCarousel
      autoAnimationBehavior={select<AutoAnimation>('AnimationType', undefined, {
        autoScroll: 'autoScroll',
        previewNext: 'previewNext',
        none: undefined,
      })}
    />
  ))
