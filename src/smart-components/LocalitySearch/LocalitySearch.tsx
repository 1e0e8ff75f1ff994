import { useEffect, useRef, useState, type ComponentProps } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { trackLocationSearch } from '@/analytics/tracking/stores'
import { SearchIcon } from '@/components/icons/SearchIcon'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { LocalitiesSuggestionList } from '@/components/LocalitiesSuggestionList/LocalitiesSuggestionList'
import { Text } from '@/components/Text/Text'
import { TextInput } from '@/components/TextInput/TextInput'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { useLocalities } from './useLocalities'

type LocalitySearchProps = {
  onSelect(latitude: number, longitude: number): void
  /** Read once, when the field appears. */
  defaultQuery?: string
  onShowResults?: (isShowing: boolean) => void
  /** An error that is shown below. Screen readers also read it with the field. */
  error?: string
  style?: ComponentProps<typeof TextInput>['style']
}

/** The delay before a selection is reported, in milliseconds, so that the keyboard can start to close. */
const BEFORE_SELECTION = 50

const round = { borderRadius: 30 }
const room = { paddingTop: Spacing.S, paddingHorizontal: SPACING_OUTSIDE }

/** Searches for a town or postcode, and reports its coordinates. */
export function LocalitySearch(props: LocalitySearchProps) {
  const { onSelect, defaultQuery = '', onShowResults, error, style } = props
  const [query, setQuery] = useState(defaultQuery)
  const { suggestions, outcome } = useLocalities(query)
  const errorColour = useColour(ERROR_TEXT)
  const interactive = useColour(Colours.INTERACTIVE)
  const selecting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(selecting.current), [])
  useEffect(() => onShowResults?.(suggestions.length > 0), [suggestions, onShowResults])

  const notice =
    outcome === 'failed'
      ? translateTemplate`Something went wrong`
      : outcome === 'unknown' && translateTemplate`No places found`
  useAnnouncement(notice)

  const isChosen = useRef(false)
  const select = (latitude: number, longitude: number) => {
    // The list is still there for the second of two quick presses.
    if (isChosen.current) return
    isChosen.current = true
    trackLocationSearch(query, suggestions.length)
    selecting.current = setTimeout(() => {
      onSelect(latitude, longitude)
      setQuery('')
    }, BEFORE_SELECTION)
  }
  return (
    <View>
      <TextInput
        inputTestId="locality-query-input"
        role="searchbox"
        value={query}
        onChangeText={(text) => {
          isChosen.current = false
          setQuery(text)
        }}
        placeholder={translateTemplate`Search for a town or postcode`}
        accessibilityLabel={translateTemplate`Town or postcode search input`}
        accessibilityHint={[error, translateTemplate`Search for a town or postcode`]
          .filter(Boolean)
          .join('. ')}
        aria-invalid={Boolean(error)}
        returnKeyType="search"
        autoCorrect={false}
        Icon={<SearchIcon svgTestID="locality-query-input-icon" size={20} color={Colours.LIGHT_GREY} />}
        rightIcon={outcome === 'slow' && <ActivityIndicator color={interactive} />}
        style={[round, style]}
      />
      {/* The live region is always mounted, so that screen readers announce changes while the field has the focus. */}
      <LiveRegion>
        {!!notice && (
          <Text
            textTestId={outcome === 'failed' ? 'locality-search-error' : 'locality-search-unknown'}
            style={[room, outcome === 'failed' && { color: errorColour }]}
          >
            {notice}
          </Text>
        )}
      </LiveRegion>
      <LocalitiesSuggestionList results={suggestions} onSelect={select} />
    </View>
  )
}
