/*
 * Shows one article, with its title in a header that leads back and its HTML body in a scrolling
 * column below.
 */
import { ScrollView } from '@/components/ScrollView/ScrollView'
import type { WidgetProps } from '@/composer/widget'
import { textPage } from '@/theme/pageColumn'
import { HtmlWidget } from '../Html/HtmlWidget'
import { NavHeader } from '../NavHeader/NavHeader'

type ArticleData = { title?: string; body?: string }

/** An article of the help centre. */
export function Article({ resolveParamValues }: Pick<WidgetProps, 'resolveParamValues'>) {
  // Without a resolved article, the title and body are undefined, but the header with its back
  // button is still rendered, so the reader can leave.
  const article = resolveParamValues?.article_1_0_0?.data as ArticleData | undefined
  return (
    <>
      <NavHeader properties={{ text: article?.title, left: { type: 'ChevronLeft', action: 'goBack' } }} />
      <ScrollView style={textPage} showsScrollIndicator removeClippedSubviews={false}>
        <HtmlWidget properties={{ content: article?.body }} />
      </ScrollView>
    </>
  )
}
