import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { BackButton } from '@/components/BackButton/BackButton'
import { CancelButton } from '@/components/CancelButton/CancelButton'
import { Header } from '@/components/Header/Header'
import { goBack, push } from '@/navigation/service/navigationService'
import { LeaflineStackScreens } from '@/navigation/service/routes'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { device } from '@/platform/device'
import { inert } from '@/platform/inert'
import { useSearchTerm } from '@/search/searchState'
import { HeaderSearch } from '@/smart-components/BrowseHeader/HeaderSearch'

type LeaflineArticlesHeaderProps = {
  route: { name: string; params?: { hideBackButton?: boolean } }
  /** The route's own parameter takes precedence. */
  hideBackButton?: boolean
}

/** A press on "Cancel" blurs the field before the press registers, so the blur is delayed by this many milliseconds. */
const BLUR_DELAY = 300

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
    leaving.current = setTimeout(() => setFocus(false), BLUR_DELAY)
  }
  return { hasFocus, onFocus, onBlur }
}

/** The header of The Leafline's pages. */
export function LeaflineArticlesHeader({ route, hideBackButton }: LeaflineArticlesHeaderProps) {
  const isSearch = route.name === LeaflineStackScreens.SEARCH
  const hasBack = !isSearch && !(route.params?.hideBackButton ?? hideBackButton)
  const isFocused = useIsFocused()
  const { clearSearchTerm } = useSearchTerm()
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
        <HeaderSearch isSearch={isSearch} onOpen={() => push(LeaflineStackScreens.SEARCH)} />
      </Header>
    </View>
  )
}
