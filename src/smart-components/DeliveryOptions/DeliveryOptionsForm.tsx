import { useState, type Ref } from 'react'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { deliveryNominatedDayIdVar, deliveryOptionVar } from '@/backend/localState'
import { FormError } from '@/components/Form/FormError'
import { FormInput } from '@/components/Form/FormInput'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { RadioButton } from '@/components/Radio/RadioButton'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import {
  choiceRules,
  chosenDay,
  daysOf,
  DeliveryOptionsFormFields,
  getFirstSubOption,
  stillOffered,
  type DeliveryDay,
  type DeliveryOption,
  type DeliveryOptionsFormValues,
} from './choice'
import { DeliveryDays } from './DeliveryDays'
import { DeliveryOptionLabel } from './DeliveryOptionLabel'

type DeliveryOptionsFormProps = {
  options: DeliveryOption[]
  /** Gets the chosen day too, if the option has days. */
  onSubmit: (values: DeliveryOptionsFormValues, day?: DeliveryDay) => unknown
  /** The form has no button, so the parent submits it through this ref. */
  formRef?: Ref<FormHandle<DeliveryOptionsFormValues>>
  isStaff: boolean
  /** The initial values. */
  formValues?: DeliveryOptionsFormValues
}

const styles = StyleSheet.create({
  form: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  options: { gap: Spacing.S, marginBottom: Spacing.M },
  error: { marginTop: 0, marginBottom: Spacing.M },
})

const nothing: DeliveryOptionsFormValues = { option: '', subOption: '', instructions: '' }

/** The form for the delivery option, the day if there is a choice, and the delivery instructions. */
export function DeliveryOptionsForm(props: DeliveryOptionsFormProps) {
  const { options, isStaff, formValues = nothing } = props
  // The start of the day that was pressed last, or else saved. It stays selected under another option that has it too.
  const [day, setDay] = useState(deliveryNominatedDayIdVar)
  const { control, errors, validate, clearError } = useFormHandle<DeliveryOptionsFormValues>({
    // These are not passed as `initial`, so that what the shopper has typed survives a refetch of the options.
    empty: formValues,
    schema: choiceRules(options, day),
    onSubmit: (values) => props.onSubmit(values, chosenDay(options, values)),
    handle: props.formRef,
  })
  const option = useController({ control, name: DeliveryOptionsFormFields.OPTION }).field
  const subOption = useController({ control, name: DeliveryOptionsFormFields.SUBOPTION }).field
  const instructions = useController({ control, name: DeliveryOptionsFormFields.INSTRUCTIONS }).field

  const select = (id: string) => {
    deliveryOptionVar({ option: id })
    option.onChange(id)
    subOption.onChange(getFirstSubOption(options, id, day))
  }
  const selectDay = ({ timeWindow, optionId }: DeliveryDay) => {
    setDay(timeWindow?.from ?? '')
    subOption.onChange(optionId ?? '')
    // The rules learn of the new day only with the next render, so they cannot validate yet.
    clearError(DeliveryOptionsFormFields.OPTION)
    clearError(DeliveryOptionsFormFields.SUBOPTION)
  }
  const hasError = Boolean(errors.subOption || errors.option)
  const chosen = stillOffered(options, { option: option.value, subOption: subOption.value }, day)

  return (
    <View style={styles.form}>
      <View accessibilityRole="radiogroup" style={styles.options}>
        {options.map((offered) => {
          const id = offered.id ?? ''
          const isActive = id === chosen.option
          const days = isActive ? daysOf(offered) : []
          // A chosen day may have a different price from the option itself.
          const price = days.find(({ optionId }) => optionId === chosen.subOption)?.price ?? offered.price
          return (
            <RadioButton
              key={id}
              radioButtonTestId={`delivery-option-${id}`}
              value={id}
              active={isActive}
              error={Boolean(errors.option)}
              onPress={select}
              renderSelectableChild={
                days.length
                  ? () => (
                      <DeliveryDays
                        days={days}
                        chosenId={chosen.subOption}
                        hasError={Boolean(errors.subOption)}
                        onSelect={selectDay}
                      />
                    )
                  : undefined
              }
            >
              <DeliveryOptionLabel option={{ ...offered, price }} isStaff={isStaff} />
            </RadioButton>
          )
        })}
      </View>
      <LiveRegion>
        {hasError && (
          // The error is below the options and may be out of view when the button is pressed, so it scrolls into view.
          <ScrollView.Waypoint id="delivery-options-error" key={errors.subOption} followOnMount>
            <FormError
              error={errors.subOption}
              formErrorTestId="delivery-option-id-form-error"
              style={styles.error}
            />
            <FormError
              error={errors.option}
              formErrorTestId="delivery-option-form-error"
              style={styles.error}
            />
          </ScrollView.Waypoint>
        )}
      </LiveRegion>
      <FormInput
        formInputTestId="delivery-option-instructions-input"
        label={translateTemplate`Delivery instructions`}
        accessibilityLabel={translateTemplate`Delivery instructions input`}
        accessibilityHint={translateTemplate`Input to enter optional delivery instructions`}
        value={instructions.value}
        onChangeText={(text) => {
          instructions.onChange(text)
          validate()
        }}
      />
    </View>
  )
}
