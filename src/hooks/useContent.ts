import { useGetContentQuery } from '@/backend/documents/GetContent.generated'

/** A page of the content service, from the cache where it is known. */
export function useContent(path: string, skip = false) {
  const { data: content, ...query } = useGetContentQuery({ variables: { path }, skip })
  return { content, ...query }
}
