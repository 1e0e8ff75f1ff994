import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SearchInput } from '@/components/SearchInput/SearchInput'
import { coloursOf } from '@/composer/style/presets'
import type { WidgetProps } from '@/composer/widget'
import { eventBus } from '@/events/eventBus'
import { openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { usePreviousSearch, useSearchTerm } from '@/search/searchState'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { Header, type HeaderProperties } from '../Header/Header'

export type HeaderSearchProperties = Omit<HeaderProperties, 'withSafeAreaInsets'> & { withScanner?: boolean }

export type HeaderSearchProps = PropsWithChildren<{
  properties?: HeaderSearchProperties
  translations?: WidgetProps['translations']
  /** Of the bar with the field. */
  headerStyle?: StyleProp<ViewStyle>
  testID?: string
}>

/** The way into the search. What it holds stands below the field. */
export function HeaderSearch(props: HeaderSearchProps) {
  const { properties, translations, headerStyle, testID = 'header-search', children } = props
  const { updateSearchTerm } = useSearchTerm()
  const { saveSearchTerm } = usePreviousSearch()
  const backgroundColor = useColour(coloursOf(properties?.backgroundColor, Colours.BACKGROUND))
  if (!properties) return null
  const { left, withScanner, ...rest } = properties

  const search = (term: string) => {
    // Not every keyboard holds back the search key while the field is empty.
    if (!term.trim()) return
    void openLink(`shop?query=${encodeURIComponent(term)}`)
    eventBus.emit('sendAnalyticsEvent', { eventName: 'searchSubmit', eventParams: { searchTerm: term } })
    void saveSearchTerm(term)
  }
  return (
    <View testID={testID} style={{ paddingTop: Spacing.M, backgroundColor }}>
      <Header
        properties={{ ...rest, left: left && { ...left, size: 36 }, withSafeAreaInsets: true }}
        style={headerStyle}
      >
        <SearchInput
          placeholder={translations?.App?.search_fh || translateTemplate`Search Fernhall...`}
          withScanner={withScanner}
          onChange={updateSearchTerm}
          onPressSearch={() => void openLink('suggestions')}
          onSubmitSearch={({ term }) => search(term)}
        />
      </Header>
      {children}
    </View>
  )
}
