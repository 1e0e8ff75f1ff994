/*
 * Builds the help centre from the default site's questions, while each page reads its words from
 * the visitor's site. Pages find their text by position, so categories and questions must stand in
 * the same order on every site.
 */
import { questionsOf } from '../../content/help'
import { siteOf } from '../../regions/sites'
import { article, articles } from '../campaignWidgets'
import type { Page } from '../types'

/**
 * Counts from one: the first question of `refunds-and-returns` becomes `refunds-and-returns-1`.
 */
const idOf = (category: string, i: number) => `${category}-${i + 1}`

/** There is a page for each help category and for each of its questions, keyed by path. */
export const helpPages = Object.fromEntries(
  questionsOf(siteOf({})).categories.flatMap(({ category: { value = '' }, articles: questions }, at) => {
    const list: Page = {
      name: 'FAQs',
      content: ({ site }) => {
        // A category that this site lacks gives an empty list.
        const { category, articles: translated } = questionsOf(site).categories[at] ?? {}
        return [
          articles(
            category?.label ?? '',
            (translated ?? []).map(({ title }, i) => ({ id: idOf(value, i), title })),
          ),
        ]
      },
    }
    const answer = (i: number): Page => ({
      name: 'FAQ',
      content: ({ site }) => {
        const { title = '', content = '' } = questionsOf(site).categories[at]?.articles[i] ?? {}
        return [article({ title, body: content })]
      },
    })
    // List rows and page keys share `idOf` and the same `value`, which keeps their ids equal.
    return [
      [`help-center/${value}`, list],
      ...questions.map((_, i) => [`help-center/article/${idOf(value, i)}`, answer(i)]),
    ]
  }),
) as Record<string, Page>
