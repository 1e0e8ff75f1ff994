import { useState } from 'react'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Button } from '../Button/Button'
import type { PickerOption } from '../OptionsPicker/OptionsPickerContext'
import { Picker } from '../Picker/Picker'
import { RequestButton } from '../RequestButton/RequestButton'
import { AsyncStatus } from '../RequestButton/useAsyncStatus'

export const SortFields = { SORT_OPTION: 'sort-option' } as const
export type SortValues = { [SortFields.SORT_OPTION]: string }

type SortProps = {
  onSubmit: (values: SortValues) => void
  sortOptions: PickerOption[]
  submitText: string
  buttonStatus?: AsyncStatus
  initialValues?: SortValues
  /** Screen readers read this at the picker to say what is being chosen. */
  accessibilityLabel?: string
  sortFormTestId?: string
}

const style = { flexGrow: 0, marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE }

/** One value to choose and a button that submits it. */
export function Sort(props: SortProps) {
  const { sortFormTestId: id, submitText, buttonStatus = AsyncStatus.IDLE } = props
  const initial = props.initialValues?.[SortFields.SORT_OPTION] ?? ''
  const [startedFrom, setStartedFrom] = useState(initial)
  const [value, setValue] = useState(initial)
  if (startedFrom !== initial) {
    setStartedFrom(initial)
    setValue(initial)
  }
  const submit = () => props.onSubmit({ [SortFields.SORT_OPTION]: value })

  return (
    <>
      <Picker
        pickerTestId={`${id}-picker`}
        accessibilityLabel={props.accessibilityLabel}
        options={props.sortOptions}
        value={value}
        onChange={setValue}
      />
      {buttonStatus === AsyncStatus.IDLE ? (
        <Button
          type="primary"
          touchableTestId={`${id}-touchable`}
          textTestId={`${id}-touchable-text`}
          text={submitText}
          onPress={submit}
          style={style}
        />
      ) : (
        <RequestButton
          status={buttonStatus}
          requestButtonTestId={`${id}-touchable`}
          buttonText={submitText}
          onPress={submit}
          style={style}
        />
      )}
    </>
  )
}
