import { createContext, use } from 'react'
import { syncNoop } from '@/utils/noop'
import type { AsyncStatus } from '../RequestButton/useAsyncStatus'

export type PickerOption = { value: string; label: string }

export type OptionsPickerConfig = {
  title: string
  submitText: string
  options: PickerOption[]
  /** The value that is selected initially; "" for none. */
  initialValue: string
  /** Runs once the picker has closed. It has to show its own failures to the shopper. */
  onSubmit?: (value: string, label: string) => unknown
  /** Called when the shopper closes the picker, where returning false keeps it open. Also called on submit. */
  onClose?: () => boolean | void
  /** Called when the picker has closed without a choice. */
  onDismiss?: () => void
}

export type OptionsPicker = {
  pickerIsShowing: boolean
  /** Opens the picker, or swaps what the open one holds. */
  showPicker(config: OptionsPickerConfig): void
  /** Removes the picker at once, without asking. */
  closePicker(): void
  /** What the submit button shows, in this picker and in later ones. */
  setPickerStatus(status: AsyncStatus): void
}

export const defaultContext: OptionsPicker = {
  pickerIsShowing: false,
  showPicker: syncNoop(),
  closePicker: syncNoop(),
  setPickerStatus: syncNoop(),
}
export const OptionsPickerContext = createContext(defaultContext)
export const useOptionsPickerState = (): OptionsPicker => use(OptionsPickerContext)
