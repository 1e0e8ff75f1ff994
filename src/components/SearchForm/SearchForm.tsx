import { useState } from 'react'
import { searchRole } from '@/platform/textField'
import { Colours } from '@/theme/colours'
import { SearchIcon } from '../icons/SearchIcon'
import { TextInput, type TextInputProps } from '../TextInput/TextInput'

export type SearchFormProps = Pick<
  TextInputProps,
  'onFocus' | 'autoFocus' | 'disabled' | 'placeholder' | 'multiline' | 'rightIcon'
> & {
  /** Called with the whole text on each change. */
  onChange?: (text: string) => void
  onSubmit: (values: { term: string }) => void
  /** The field is reset when the term changes. */
  initialValues?: { term: string }
  a11yLabel: string
  a11yHint: string
  textInputRef?: TextInputProps['innerRef']
}

/** A search field that keeps its own text and submits it with the keyboard's search key. */
export function SearchForm({
  onChange,
  onSubmit,
  initialValues,
  a11yLabel,
  a11yHint,
  textInputRef,
  ...rest
}: SearchFormProps) {
  const initial = initialValues?.term ?? ''
  const [startedFrom, startFrom] = useState(initial)
  const [term, setTerm] = useState(initial)
  if (startedFrom !== initial) {
    startFrom(initial)
    setTerm(initial)
  }
  return (
    <TextInput
      {...rest}
      Icon={<SearchIcon svgTestID="search-form-term-input-icon" size={20} color={Colours.LIGHT_GREY} />}
      {...searchRole}
      accessibilityLabel={a11yLabel}
      accessibilityHint={a11yHint}
      innerRef={textInputRef}
      inputTestId="search-form-term-input"
      returnKeyType="search"
      value={term}
      onChangeText={(text) => {
        setTerm(text)
        onChange?.(text)
      }}
      onSubmitEditing={() => onSubmit({ term })}
    />
  )
}
