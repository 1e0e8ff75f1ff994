import { useGetContentQuery } from '@/backend/documents/GetContent.generated'

/** Fetches a page of the content service, or reads it from the cache. */
export function useContent(path: string, skip = false) {
  const { data, loading } = useGetContentQuery({ variables: { path }, skip })
  return { content: data, loading }
}
