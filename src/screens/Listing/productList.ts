import { graphqlClient } from '@/backend/graphqlClient'
import type { SearchInput } from '@/backend/generated'
import { logError } from '@/utils/log'
import { createPagedList } from '@/utils/pagedList'
import { PAGE_SIZE } from '@/utils/pageSize'
import { present } from '@/utils/present'
import { SearchDocument, type SearchQuery } from './Search.generated'

type Answer = NonNullable<SearchQuery['searchResults']>
export type ListedProduct = NonNullable<NonNullable<Answer['products']>[number]>

/** Creates the product list of one open listing. No state is shared between listings. */
export function createProductList(start: SearchInput) {
  // The first name that a response gives is kept, because later filters may produce other names.
  let name: Answer['name']

  return createPagedList(start, async (input, page) => {
    try {
      const { data } = await graphqlClient.query({
        query: SearchDocument,
        variables: { input, pageNumber: page + 1, pageSize: PAGE_SIZE },
        // With "no-cache", a product that was viewed before would open with its old price.
        fetchPolicy: 'network-only',
        // With deduplication, a refresh could get the response to a request that was sent before it.
        context: { queryDeduplication: false },
      })
      const answer = data?.searchResults
      // A missing page is a failure, not an empty page.
      if (!answer || (!answer.products && answer.totalProducts)) return undefined
      const { products, ...result } = answer
      name ||= result.name
      return { result: { ...result, name }, items: present(products), total: result.totalProducts ?? 0 }
    } catch (failure) {
      logError({ scope: 'Listing', message: 'Products did not load', error: failure })
      return undefined
    }
  })
}
