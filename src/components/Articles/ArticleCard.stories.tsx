/*
 * Shows a single article card on a page with the usual outer spacing. The default story has fixed
 * values, and the playground takes them from the catalogue's controls, with the same values to
 * start from.
 */
import { action, group, number, object, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { ArticleCard } from './ArticleCard'
import { dogTag, lorem, sampleCover } from './samples'

const title = 'Dalmatians are great'
const preview = '101 Reasons why dalmatians are amazing'
const coverImage = sampleCover('gifts')

/**
 * `onSelectItem` is left out of the props because the wrapper sets it, so that presses are logged
 * as an action.
 */
const WrappedArticleCard = (props: Omit<ComponentProps<typeof ArticleCard>, 'onSelectItem'>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-article-card-container"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <ArticleCard {...props} onSelectItem={action('onSelectItem')} />
  </Screen>
)

// The playground's extra fields go in through a spread, since TypeScript would reject them as
// attributes that the card does not declare.
group('Components|Articles/ArticleCard')
  .add('default', () => (
    <WrappedArticleCard title={title} tags={[dogTag]} coverImage={coverImage} preview={preview} />
  ))
  .add('playground', () => (
    <WrappedArticleCard
      title={text('title', title)}
      tags={object('tags', [dogTag])}
      coverImage={text('coverImage', coverImage)}
      preview={text('preview', preview)}
      // An article has more fields than its card shows.
      {...{ content: text('content', lorem), index: number('index', 0) }}
    />
  ))
