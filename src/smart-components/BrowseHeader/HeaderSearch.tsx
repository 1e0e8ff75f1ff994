import { useRef } from 'react'
import type { TextInputInstance } from 'react-native'
import { SearchInput } from '@/components/SearchInput/SearchInput'
import { useOnShown } from '@/navigation/service/useOnShown'
import { translateTemplate } from '@/regional/translation'
import { useSearchTerm } from '@/search/searchState'
import { useSubmitSearch } from '@/search/useSubmitSearch'

type HeaderSearchProps = {
  /** Whether the screen below is the stack's search screen. */
  isSearch: boolean
  /** Opens the search screen. */
  onOpen(): void
}

/**
 * The search field in a stack's header. It is editable only on the search screen; elsewhere a press opens that screen.
 */
export function HeaderSearch({ isSearch, onOpen }: HeaderSearchProps) {
  const { currentSearchTerm, updateSearchTerm } = useSearchTerm()
  const submit = useSubmitSearch()
  const field = useRef<TextInputInstance>(null)
  useOnShown(() => {
    if (isSearch) field.current?.focus()
  })
  return (
    <SearchInput
      placeholder={translateTemplate`Search Fernhall...`}
      textInputRef={field}
      initialValues={isSearch ? { term: currentSearchTerm } : undefined}
      disabled={isSearch}
      onPressSearch={onOpen}
      onChange={updateSearchTerm}
      onSubmitSearch={({ term }) => submit(term)}
    />
  )
}
