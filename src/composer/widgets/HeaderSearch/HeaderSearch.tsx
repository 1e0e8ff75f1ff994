/*
 * Draws the search field inside a header and turns a submitted term into a link to the results, an
 * analytics event and a remembered search. Typing updates the shared search term, while pressing
 * the field opens the suggestions. Layout properties pass through to the header, except for the
 * few that are set or used here.
 */
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SearchInput } from '@/components/SearchInput/SearchInput'
import { textOf } from '@/composer/pressOf'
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

/**
 * The safe area insets are left out because the component always switches them on itself.
 */
export type HeaderSearchProperties = Omit<HeaderProperties, 'withSafeAreaInsets'> & { withScanner?: boolean }

export type HeaderSearchProps = PropsWithChildren<{
  properties?: HeaderSearchProperties
  translations?: WidgetProps['translations']
  /** Styles the bar that holds the search field. */
  headerStyle?: StyleProp<ViewStyle>
  testID?: string
}>

/** A header with the search field. Its children are rendered below the field. */
export function HeaderSearch(props: HeaderSearchProps) {
  const { properties, translations, headerStyle, testID = 'header-search', children } = props
  const { updateSearchTerm } = useSearchTerm()
  const { saveSearchTerm } = usePreviousSearch()
  // The hooks have to run before the early return, so that their order is the same in every
  // render.
  const backgroundColor = useColour(coloursOf(properties?.backgroundColor, Colours.BACKGROUND))
  if (!properties) return null
  // The scanner setting belongs to the search field, so it is kept out of what the header
  // receives.
  const { left, withScanner, ...rest } = properties

  const search = (term: string) => {
    // Some keyboards allow the search key even when the field is empty.
    if (!term.trim()) return
    // Encoding keeps characters such as & and # inside the query: 'tea & oats' becomes
    // 'tea%20%26%20oats'. The term is trimmed only for the check above, so outer spaces are sent
    // as typed.
    void openLink(`shop?query=${encodeURIComponent(term)}`)
    eventBus.emit('sendAnalyticsEvent', { eventName: 'searchSubmit', eventParams: { searchTerm: term } })
    // Nothing waits for the link or for saving, so a slow store does not hold up the search.
    void saveSearchTerm(term)
  }
  // A left icon gets size 36 whatever the layout says, and a missing one stays missing.
  return (
    <View testID={testID} style={{ paddingTop: Spacing.M, backgroundColor }}>
      <Header
        properties={{ ...rest, left: left && { ...left, size: 36 }, withSafeAreaInsets: true }}
        style={headerStyle}
      >
        <SearchInput
          placeholder={textOf(translations?.App?.search_fh) ?? translateTemplate`Search Fernhall...`}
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
