/*
 * Keeps one picker for everything below it and offers it through the context. showPicker stores a
 * config and opens the drawer; the config outlives the closing, so the drawer keeps its content
 * while it slides. On a choice the provider marks it as submitted, schedules the caller's onSubmit
 * and hides the drawer, after which the drawer calls close.
 */
import { useRef, useState, type PropsWithChildren } from 'react'
import { useOnOtherPage } from '@/navigation/service/useOnOtherPage'
import { logError } from '@/utils/log'
import { lazyOverlay } from '../LazyScreen/lazyOverlay'
import { AsyncStatus } from '../RequestButton/useAsyncStatus'
import { OptionsPickerContext, type OptionsPicker, type OptionsPickerConfig } from './OptionsPickerContext'

const OptionDrawer = lazyOverlay(async () => (await import('../OptionDrawer/OptionDrawer')).OptionDrawer)

/** This is longer than the drawer's animation. On iOS a dialog that is opened sooner may never appear. */
const AFTER_SLIDE = 300

function submitLater({ onSubmit }: OptionsPickerConfig, value: string, label: string) {
  // Being async, this turns a synchronous throw from onSubmit into a rejection, so the one catch
  // below handles both kinds of failure.
  const submit = async () => onSubmit?.(value, label)
  setTimeout(() => {
    submit().catch((failure) =>
      logError({ scope: 'OptionsPicker', message: 'Submitting the choice failed', error: failure }),
    )
  }, AFTER_SLIDE)
}

/** Gives its children a drawer in which to choose one value of several. */
export function OptionsPickerProvider({ children }: PropsWithChildren) {
  const [pickerIsShowing, setShowing] = useState(false)
  // Kept while the drawer slides away.
  const [config, setConfig] = useState<OptionsPickerConfig>()
  const [status, setPickerStatus] = useState<AsyncStatus>(AsyncStatus.IDLE)
  // A ref, because the drawer calls close right after submitting, from the same render's closure,
  // where state would still hold the old value.
  const isSubmitted = useRef(false)

  const picker: OptionsPicker = {
    pickerIsShowing,
    showPicker(next) {
      // Without this reset, dismissing a picker opened after a submission would not call its
      // onDismiss.
      isSubmitted.current = false
      setConfig(next)
      setShowing(true)
    },
    closePicker() {
      // A picker that is already sliding away has reported its end through close, so onDismiss is
      // not called again.
      if (pickerIsShowing) config?.onDismiss?.()
      setShowing(false)
      setConfig(undefined)
    },
    setPickerStatus,
  }

  useOnOtherPage(pickerIsShowing, () => picker.closePicker())

  const close = () => {
    // Only false keeps the picker open; a callback that returns nothing, or no callback, counts as
    // true.
    const isClosing = config?.onClose?.() ?? true
    if (isClosing) setShowing(false)
    if (isClosing && !isSubmitted.current) config?.onDismiss?.()
    return isClosing
  }

  return (
    <OptionsPickerContext value={picker}>
      {children}
      {config && (
        <OptionDrawer
          isOpen={pickerIsShowing}
          title={config.title}
          submitText={config.submitText}
          options={config.options}
          value={config.initialValue}
          loadingStatus={status}
          onClose={close}
          onSubmit={(value, label) => {
            isSubmitted.current = true
            submitLater(config, value, label)
            // Hides the drawer whatever onClose answers afterwards, so a caller cannot hold it
            // open once a choice is submitted.
            setShowing(false)
          }}
        />
      )}
    </OptionsPickerContext>
  )
}
