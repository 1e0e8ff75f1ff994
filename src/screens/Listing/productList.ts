import { graphqlClient } from '@/backend/graphqlClient'
import type { SearchInput } from '@/backend/generated'
import { logError } from '@/utils/log'
import { createPagedList } from '@/utils/pagedList'
import { PAGE_SIZE } from '@/utils/pageSize'
import { present } from '@/utils/present'
import { SearchDocument, type SearchQuery } from './Search.generated'

type Answer = NonNullable<SearchQuery['searchResults']>
export type ListedProduct = NonNullable<NonNullable<Answer['products']>[number]>

/** The products of one open listing, which no other listing touches. */
export function createProductList(start: SearchInput) {
  // The first that an answer gives: later choices may lead to others.
  let name: Answer['name']

  return createPagedList(start, async (input, page) => {
    try {
      const { data } = await graphqlClient.query({
        query: SearchDocument,
        variables: { input, pageNumber: page + 1, pageSize: PAGE_SIZE },
        // Not "no-cache": a product that was looked at before would open with its old price.
        fetchPolicy: 'network-only',
        // After a refresh the client would hand over the same page that was asked for before it.
        context: { queryDeduplication: false },
      })
      const { products, ...result } = data?.searchResults ?? ({} as Answer)
      name ||= result.name
      return { result: { ...result, name }, items: present(products), total: result.totalProducts ?? 0 }
    } catch (failure) {
      logError({ scope: 'Listing', message: 'Products did not load', error: failure })
      return undefined
    }
  })
}
