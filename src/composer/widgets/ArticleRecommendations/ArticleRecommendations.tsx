/*
 * Turns the articles resolved for the shopper into a carousel of image cards. The layout supplies
 * only the carousel's title, while the cards come from the resolved values. Each card opens its
 * article's link and has its own label, hint and test ID for accessibility and tests.
 */
import { CarouselArea } from '@/composer/components/Carousel/CarouselArea'
import { generateTestId } from '@/composer/generateTestId'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'
import { CardImageCaption } from '../CardImageCaption/CardImageCaption'

type ArticleRecommendationsProps = Partial<WidgetProps<{ title: string }>>

/**
 * `id` is the only required field. It is the React key of the card, so it has to be unique within
 * the list.
 */
type Article = { id: string; title?: string; link?: string; description?: string; image?: string }
type Affinity = { affinity_articles?: { articles?: Article[] }[] }

/**
 * These are functions, so that the translation is looked up on each render and not once when the
 * module loads.
 */
const texts = {
  label: (title: string | undefined) => translateTemplate`Tap to view article ${title}`,
  hint: (title: string | undefined) => translateTemplate`Navigates to article: ${title}`,
}

/** Articles chosen for the shopper. */
export function ArticleRecommendations({
  properties,
  resolveParamValues,
  testID = 'article-recommendations',
}: ArticleRecommendationsProps) {
  // Only the first affinity counts: of two entries with three articles each, the first three are
  // shown. If any level is missing, the chain ends in undefined, which `recordsOf` receives.
  const affinity = resolveParamValues?.user_journey_affinity_articles_1_0_1?.data as Affinity | undefined
  const articles = recordsOf(affinity?.affinity_articles?.[0]?.articles)
  return (
    <CarouselArea title={properties?.title} accessibility={{ testID }}>
      {articles.map(({ id, title, link, description, image }, index) => (
        <CardImageCaption
          key={id}
          properties={{
            title,
            text: description,
            image: { url: image },
            link,
            accessibility: {
              label: texts.label(title),
              hint: texts.hint(title),
              testID: generateTestId({ id: 'article-recommendation', index }),
            },
          }}
        />
      ))}
    </CarouselArea>
  )
}
