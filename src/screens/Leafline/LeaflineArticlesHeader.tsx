import { useEffect, useRef, useState } from 'react'
import { View, type TextInput } from 'react-native'
import { BackButton } from '@/components/BackButton/BackButton'
import { CancelButton } from '@/components/CancelButton/CancelButton'
import { Header } from '@/components/Header/Header'
import { SearchInput } from '@/components/SearchInput/SearchInput'
import { goBack, push } from '@/navigation/service/navigationService'
import { LeaflineStackScreens } from '@/navigation/service/routes'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnShown } from '@/navigation/service/useOnShown'
import { device } from '@/platform/device'
import { inert } from '@/platform/inert'
import { translateTemplate } from '@/regional/translation'
import { useSearchTerm } from '@/search/searchState'
import { useSubmitSearch } from '@/search/useSubmitSearch'

type LeaflineArticlesHeaderProps = {
  route: { name: string; params?: { hideBackButton?: boolean } }
  /** Unless the route says so itself. */
  hideBackButton?: boolean
}

/** A press on "Cancel" takes the focus from the field before it counts, in milliseconds. */
const PRESS = 300

/** Whether the focus is in the header; the search screen begins with it there. */
function useHeaderFocus() {
  const [hasFocus, setFocus] = useState(true)
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(leaving.current), [])
  const onFocus = () => {
    clearTimeout(leaving.current)
    setFocus(true)
  }
  const onBlur = () => {
    clearTimeout(leaving.current)
    leaving.current = setTimeout(() => setFocus(false), PRESS)
  }
  return { hasFocus, onFocus, onBlur }
}

/** The search field above the pages of The Leafline. It leads to the stack's own search screen, where it is typed in. */
export function LeaflineArticlesHeader({ route, hideBackButton }: LeaflineArticlesHeaderProps) {
  const isSearch = route.name === LeaflineStackScreens.SEARCH
  const hasBack = !isSearch && !(route.params?.hideBackButton ?? hideBackButton)
  const isFocused = useIsFocused()
  const { currentSearchTerm, updateSearchTerm, clearSearchTerm } = useSearchTerm()
  const submit = useSubmitSearch()
  const field = useRef<TextInput>(null)
  useOnShown(() => {
    if (isSearch) field.current?.focus()
  })
  const { hasFocus, onFocus, onBlur } = useHeaderFocus()

  const cancel = () => {
    goBack()
    clearSearchTerm()
  }
  return (
    <View {...inert(!isFocused)} onFocus={onFocus} onBlur={onBlur}>
      <Header
        headerTestId="leafline-articles-header"
        left={hasBack && <BackButton onPress={goBack} />}
        right={isSearch && hasFocus && device.os === 'ios' && <CancelButton onPress={cancel} />}
      >
        <SearchInput
          placeholder={translateTemplate`Search Fernhall...`}
          textInputRef={field}
          initialValues={isSearch ? { term: currentSearchTerm } : undefined}
          disabled={isSearch}
          onPressSearch={() => push(LeaflineStackScreens.SEARCH)}
          onChange={updateSearchTerm}
          onSubmitSearch={({ term }) => submit(term)}
        />
      </Header>
    </View>
  )
}
