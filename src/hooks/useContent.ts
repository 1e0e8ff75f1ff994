import { useGetContentQuery } from '@/backend/documents/GetContent.generated'
import { useRetryOnReturn } from './useRetryOnReturn'

/** Fetches a page of the content service, or reads it from the cache. */
export function useContent(path: string, skip = false) {
  const query = useGetContentQuery({ variables: { path }, skip })
  return { content: query.data, loading: useRetryOnReturn(query) }
}
