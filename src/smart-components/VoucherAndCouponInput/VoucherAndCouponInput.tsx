import { useState } from 'react'
import { Keyboard } from 'react-native'
import {
  trackAddVoucherCode,
  trackTapCall,
  trackTapVoucherCodeApply,
  trackTapVoucherCodeField,
  trackVoucherCodeError,
} from '@/analytics/tracking/basket'
import { Errors, useAddVoucherOrCoupon } from '@/basket/useNativeBasketMutations'
import { FormError } from '@/components/Form/FormError'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import type { RequestButtonProps } from '@/components/RequestButton/RequestButton'
import { translateTemplate } from '@/regional/translation'
import { ApplyField } from '@/components/ApplyField/ApplyField'
import { ContactCustomerServices } from './ContactCustomerServices'

type VoucherAndCouponInputProps = {
  /** Sent with every code. */
  oclCardNumber?: string
  placeholder?: string
  buttonText?: string
  buttonType?: RequestButtonProps['type']
}

/** Takes codes of vouchers and coupons for the basket. */
export function VoucherAndCouponInput(props: VoucherAndCouponInputProps) {
  const { addVoucherOrCoupon, addVoucherOrCouponStatus } = useAddVoucherOrCoupon()
  const notifyFailure = useNotifyFailure()
  const [code, setCode] = useState('')
  const [validationError, setValidationError] = useState<string>()
  const [warnings, setWarnings] = useState<Errors['errors']>([])
  /** Counts the attempts with an unknown code since the last success. */
  const [invalidVoucherCount, setInvalidVoucherCount] = useState(0)

  const type = (text: string) => {
    setCode(text)
    setWarnings([])
    setValidationError(undefined)
  }
  const refuse = (failure: unknown) => {
    if (!(failure instanceof Errors)) {
      return notifyFailure()
    }
    const isInvalid = failure.errors.some((warning) => warning?.errorCode === 'INVALID_VOUCHER')
    if (isInvalid) setInvalidVoucherCount((count) => count + 1)
    setWarnings(failure.errors)
    void trackVoucherCodeError(code)
  }
  const accept = () => {
    setInvalidVoucherCount(0)
    setWarnings([])
    void trackAddVoucherCode(code)
    Keyboard.dismiss()
  }
  const apply = async () => {
    void trackTapVoucherCodeApply(code)
    if (code.trim()) await addVoucherOrCoupon(code, props.oclCardNumber).then(accept, refuse)
    else setValidationError(translateTemplate`This field can't be empty`)
  }
  const reasons = warnings.map((warning) => warning?.description ?? translateTemplate`Something went wrong`)

  return (
    <ApplyField
      testId="voucher-input"
      hasError={Boolean(validationError) || warnings.length > 0}
      refusal={validationError ?? reasons.join(' ')}
      field={{
        value: code,
        onChangeText: type,
        onFocus: () => void trackTapVoucherCodeField(),
        placeholder: props.placeholder ?? translateTemplate`Your discount/voucher code`,
        autoCorrect: false,
        accessibilityLabel: translateTemplate`Input to enter a voucher code`,
        accessibilityHint: translateTemplate`Enter a voucher code`,
      }}
      button={{
        type: props.buttonType,
        buttonText: props.buttonText ?? translateTemplate`Redeem`,
        status: addVoucherOrCouponStatus,
        onPress: apply,
        accessibilityLabel: translateTemplate`Submit voucher code`,
        accessibilityHint: translateTemplate`It will apply the voucher code to your basket`,
      }}
    >
      <FormError error={validationError} formErrorTestId="voucher-input-input-validation-error-message" />
      {warnings.map((warning, index) => (
        <FormError
          key={warning?.id ?? index}
          error={reasons[index]}
          formErrorTestId="voucher-input-input-error-message"
        />
      ))}
      {invalidVoucherCount > 1 && <ContactCustomerServices onPress={() => void trackTapCall()} />}
    </ApplyField>
  )
}
