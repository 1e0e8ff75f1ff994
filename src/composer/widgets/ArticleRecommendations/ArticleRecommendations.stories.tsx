/*
 * Shows the recommendations in the catalogue, inside a grey screen widget that stands in for a
 * page.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ArticleRecommendations } from './ArticleRecommendations'

const WrappedArticleRecommendations = (props: ComponentProps<typeof ArticleRecommendations>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <ArticleRecommendations {...props} />
  </ScreenWidget>
)

/**
 * The list of affinities is empty, so there is no first entry to take articles from. Both stories
 * therefore show the carousel with its title but no cards.
 */
const sample = {
  properties: { title: 'Recommended Articles' },
  resolveParamValues: { user_journey_affinity_articles_1_0_1: { data: { affinity_articles: [] } } },
}

group('Composer|ArticleRecommendations')
  .add('default', () => <WrappedArticleRecommendations {...sample} />)
  .add('playground', () => <WrappedArticleRecommendations {...sample} />)
