/*
 * Lists the articles of a help centre category under a header that leads back. The category and
 * the articles are two separate resolved values, so either can be missing without hiding the
 * other's part of the page.
 */
import { FlatList } from 'react-native'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import { textPage } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { ListRow } from '../ListRow/ListRow'
import { NavHeader } from '../NavHeader/NavHeader'

/**
 * The id serves as list key and as the end of the link. FlatList wants string keys, so an id of 12
 * becomes the key "12", and the row leads to help-center/article/12.
 */
type ArticleEntry = { id: string | number; title?: string }

/** The articles of one category of the help centre. */
export function Articles({ resolveParamValues }: Pick<WidgetProps, 'resolveParamValues'>) {
  const category = resolveParamValues?.category_1_0_0?.data as { name?: string } | undefined
  const articles = resolveParamValues?.articles_1_0_0?.data as ArticleEntry[] | undefined
  return (
    <>
      <NavHeader properties={{ text: category?.name, left: { type: 'ChevronLeft', action: 'goBack' } }} />
      <FlatList
        data={recordsOf(articles)}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={textPage}
        renderItem={({ item }) => (
          <ListRow
            properties={{ text: item.title, link: `help-center/article/${item.id}` }}
            style={{ paddingVertical: Spacing.S + Spacing.XS }}
          />
        )}
      />
    </>
  )
}
