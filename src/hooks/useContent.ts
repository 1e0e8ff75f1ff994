import { useGetContentQuery } from '@/backend/documents/GetContent.generated'
import { useOnFocus } from '@/navigation/service/useOnFocus'

/** Fetches a page of the content service, or reads it from the cache. */
export function useContent(path: string, skip = false) {
  const { data: content, ...query } = useGetContentQuery({ variables: { path }, skip })
  // Screens leave out content that failed to load. It is fetched again when the shopper returns: the network may be
  // back.
  useOnFocus(() => {
    if (query.error) void query.refetch()
  })
  return { content, ...query }
}
