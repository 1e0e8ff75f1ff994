import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { translateTemplate } from '@/regional/translation'
import { getSubscriptionOptions, type SubscriptionOption } from './subscriptionOptions'

/** Returns a function that opens the frequency picker. Its promise settles afterwards, even if nothing was chosen. */
export function useFrequencyChoice() {
  const { showPicker } = useOptionsPickerState()
  return (current: string, choose: (option: SubscriptionOption) => unknown) =>
    new Promise<void>((settle) =>
      showPicker({
        title: translateTemplate`Select frequency`,
        submitText: translateTemplate`Update subscription`,
        options: getSubscriptionOptions(),
        initialValue: current,
        onDismiss: settle,
        onSubmit: async (value) => {
          const option = getSubscriptionOptions().find((one) => one.value === value)
          if (option) await choose(option)
          settle()
        },
      }),
    )
}
