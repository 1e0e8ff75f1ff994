import { useEffect, useEffectEvent, useState } from 'react'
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

/** For how many milliseconds an iPhone's wheel turns on at most after it was let go. */
const SPIN = 2000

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

  // An iPhone's wheel reports its value once it rests, and nothing if it rests where it was. A press waits for that.
  const [restsBy, setRestsBy] = useState(0)
  const [isWaiting, setWaiting] = useState(false)
  const submit = () => {
    setWaiting(false)
    props.onSubmit({ [SortFields.SORT_OPTION]: value })
  }
  const submitLate = useEffectEvent(submit)
  useEffect(() => {
    if (!isWaiting) return undefined
    const timer = setTimeout(() => submitLate(), restsBy - Date.now())
    return () => clearTimeout(timer)
  }, [isWaiting, restsBy])
  const press = () => (restsBy > Date.now() ? setWaiting(true) : submit())

  return (
    <>
      <Picker
        pickerTestId={`${id}-picker`}
        accessibilityLabel={props.accessibilityLabel}
        options={props.sortOptions}
        value={value}
        onChange={(next) => {
          setValue(next)
          setRestsBy(0)
        }}
        onTurn={() => setRestsBy(Date.now() + SPIN)}
      />
      {buttonStatus === AsyncStatus.IDLE ? (
        <Button
          type="primary"
          touchableTestId={`${id}-touchable`}
          textTestId={`${id}-touchable-text`}
          text={submitText}
          showLoader={isWaiting}
          onPress={press}
          style={style}
        />
      ) : (
        <RequestButton
          status={buttonStatus}
          requestButtonTestId={`${id}-touchable`}
          buttonText={submitText}
          onPress={press}
          style={style}
        />
      )}
    </>
  )
}
