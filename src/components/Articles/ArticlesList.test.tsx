/*
 * Checks which articles the list draws, what a press hands back, and when reaching the end asks
 * for more.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { ArticlesList } from './ArticlesList'

/**
 * A complete article. The empty `tags` array still counts as present, whereas an empty string
 * would not.
 */
const article = {
  id: '1',
  title: 'Tea',
  tags: [],
  coverImage: '/tea.png',
  preview: 'Hot',
  content: '<p>Hot</p>',
}

it('leaves out incomplete articles, and loads more pages until the last one', async () => {
  const [onLoadMore, onSelectItem] = [jest.fn(), jest.fn()]
  const list = (hasMoreResults: boolean) => (
    <ArticlesList
      articles={[article, { ...article, title: 'Coffee', preview: '' }]}
      loadingMore={false}
      isRefreshing={false}
      hasMoreResults={hasMoreResults}
      onLoadMore={onLoadMore}
      onRefresh={jest.fn()}
      onSelectItem={onSelectItem}
    />
  )
  const { rerender } = renderApp(list(false))
  // "Coffee" differs from "Tea" in its title and its empty preview, and the preview is what keeps
  // it out.
  expect(screen.queryByText('Coffee')).toBeNull()
  await userEvent.press(screen.getByText('Tea'))
  expect(onSelectItem).toHaveBeenCalledWith(article)

  fireEvent(screen.getByTestId('articles-list'), 'endReached')
  expect(onLoadMore).not.toHaveBeenCalled()
  rerender(list(true))
  // The same event now gets through, because only `hasMoreResults` has changed.
  fireEvent(screen.getByTestId('articles-list'), 'endReached')
  expect(onLoadMore).toHaveBeenCalledTimes(1)
})
