import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { SearchInput } from '../SearchInput/SearchInput'

type SearchFilterProps<Data> = {
  data: Data
  /** Gets the typed text in lower case. */
  compareFn?: (text: string, data: Data) => Data
  onChange?: (filtered: Data) => void
  /** Renders the content below the field. It gets the text as it was typed. */
  renderList?: (filtered: Data, text: string) => ReactNode
  placeholder?: string
  containerStyles?: StyleProp<ViewStyle>
}

/** A search field that filters its data on every keystroke. */
export function SearchFilter<Data>(props: SearchFilterProps<Data>) {
  const { data, compareFn, onChange, renderList, placeholder } = props
  const [text, setText] = useState('')
  const filtered = compareFn && text ? compareFn(text.toLowerCase(), data) : data
  const report = useEffectEvent(() => onChange?.(filtered))
  useEffect(() => report(), [text, data])
  return (
    <View style={props.containerStyles}>
      <View style={{ paddingVertical: Spacing.M, paddingHorizontal: SPACING_OUTSIDE }}>
        <SearchInput
          placeholder={placeholder ?? translateTemplate`Start typing to filter the list`}
          withScanner={false}
          onChange={setText}
          // The list below is filtered already.
          onSubmitSearch={() => undefined}
        />
      </View>
      {renderList?.(filtered, text)}
    </View>
  )
}
