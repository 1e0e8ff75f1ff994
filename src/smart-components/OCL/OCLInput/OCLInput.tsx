/*
 * Lets the shopper type a club card's number and apply it to the basket. Typing clears both kinds
 * of failure, and a press on the button either sends the number or sets a validation message. An
 * empty field is caught here without a request, while a failed request is tracked, announced by a
 * notification and shown at the field.
 */
import { useState } from 'react'
import {
  trackAddOclCard,
  trackOclCardError,
  trackTapOclCardApply,
  trackTapOclCardField,
} from '@/analytics/tracking/basket'
import { useAddOCLCard } from '@/basket/useNativeBasketMutations'
import { FormError } from '@/components/Form/FormError'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import type { RequestButtonProps } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'
import { ApplyField } from '@/components/ApplyField/ApplyField'

type OCLInputProps = { buttonType?: RequestButtonProps['type'] }

/** Puts a card of the Orchard Club on the basket by its number. */
export function OCLInput({ buttonType }: OCLInputProps) {
  const { addOCLCard, addOCLCardStatus } = useAddOCLCard()
  const notifyFailure = useNotifyFailure()
  const [number, setNumber] = useState('')
  const [validationError, setValidationError] = useState<string>()
  // Kept apart from `validationError`, because a refusal shows a general text but does not set
  // `hasError`.
  const [isRefused, setRefused] = useState(false)

  const refuse = () => {
    void trackOclCardError()
    setRefused(true)
    notifyFailure()
  }
  const type = (text: string) => {
    setNumber(text)
    setRefused(false)
    setValidationError(undefined)
  }
  const apply = async () => {
    void trackTapOclCardApply()
    // Removes the message of an earlier attempt, so that it does not stand there while a new
    // request runs.
    setRefused(false)
    // A field of spaces counts as empty. As the second argument of `then`, `refuse` handles a
    // failed request, but not an error thrown by `trackAddOclCard`.
    if (number.trim()) await addOCLCard(number).then(trackAddOclCard, refuse)
    else setValidationError(translateTemplate`This field can't be empty`)
  }

  return (
    <ApplyField
      testId="ocl-input"
      hasError={Boolean(validationError)}
      refusal={isRefused ? translateTemplate`Something went wrong` : validationError}
      field={{
        value: number,
        onChangeText: type,
        onFocus: () => void trackTapOclCardField(),
        placeholder: translateTemplate`Your OCL card number`,
        keyboardType: 'numeric',
        multiline: true,
        numberOfLines: 2,
        accessibilityLabel: translateTemplate`Input to enter a Orchard Club card number`,
        accessibilityHint: translateTemplate`Enter a Orchard Club card number`,
      }}
      button={{
        type: buttonType,
        buttonText: translateTemplate`Apply`,
        status: addOCLCardStatus,
        onPress: apply,
        accessibilityLabel: translateTemplate`Add Orchard Club card number`,
        accessibilityHint: translateTemplate`Applies your Orchard Club card number to your basket`,
      }}
    >
      <FormError error={validationError} formErrorTestId="ocl-input-input-validation-error-message" />
    </ApplyField>
  )
}
