/*
 * Shows the article list in its main states: filled, empty, loading more and refreshing. Each
 * story changes only the props it is about, and the wrapper fills in the rest.
 */
import { action, boolean, group, object } from '@catalogue'
import { Colours } from '@/theme/colours'
import { Screen } from '../Screen/Screen'
import { ArticlesList, type Article } from './ArticlesList'
import { filmTag, lorem, sampleCover, spiderTag } from './samples'

/**
 * What both samples share. The content is needed although no card shows it, because the list
 * leaves out an article without it. The shared ID is no problem, as the list adds the index to its
 * keys: `abc123-0` and `abc123-1`.
 */
const article = { id: 'abc123', colour: Colours.KELP, content: lorem }
const sampleArticles: Article[] = [
  {
    ...article,
    title: 'The Long Way to Kelp Bay',
    tags: [filmTag],
    coverImage: sampleCover('food-drink'),
    preview: 'The best film ever made. Find out why!',
  },
  {
    ...article,
    title: 'Eight Legs and a Teapot',
    tags: [filmTag, spiderTag],
    coverImage: sampleCover('skin-care'),
    preview: 'No, this is the best film ever made, whatever others say.',
  },
]

type WrappedArticlesListProps = { articles?: Article[]; loadingMore?: boolean; isRefreshing?: boolean }

/**
 * The defaults apply only to props that are left out. An empty array is kept, which is how
 * `noArticles` reaches the empty state. With `hasMoreResults` false, scrolling to the end does not
 * call `onLoadMore`.
 */
const WrappedArticlesList = (props: WrappedArticlesListProps) => (
  <Screen analyticsName={null} screenTestId="storybook-articles-list-container">
    <ArticlesList
      articles={props.articles ?? sampleArticles}
      loadingMore={props.loadingMore ?? false}
      isRefreshing={props.isRefreshing ?? false}
      hasMoreResults={false}
      onLoadMore={action('onLoadMore')}
      onRefresh={action('onRefresh')}
      onSelectItem={action('onSelectItem')}
    />
  </Screen>
)

group('Components|Articles/ArticlesList')
  .add('default', () => <WrappedArticlesList />)
  .add('noArticles', () => <WrappedArticlesList articles={[]} />)
  .add('loadingMore', () => <WrappedArticlesList loadingMore />)
  .add('isRefreshing', () => <WrappedArticlesList isRefreshing />)
  .add('playground', () => (
    <WrappedArticlesList
      loadingMore={boolean('loadingMore', false)}
      isRefreshing={boolean('isRefreshing', false)}
      articles={object('articles', sampleArticles)}
    />
  ))
