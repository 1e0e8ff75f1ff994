/*
 * Holds the search text in a small form, asks `useAddressSuggestions` for matches as it changes,
 * and fetches the full address of the suggestion that is pressed. That address leaves through
 * `onSubmit`, while submitting the form itself only applies the rule for empty text. The `pick`
 * ref ties each fetch to the press that began it, so typing, another press or unmounting makes an
 * earlier result count for nothing.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { View } from 'react-native'
import { nonEmpty, object, pipe, string } from 'valibot'
import { FormGroup } from '@/components/Form/FormGroup'
import { OptionsDropdown } from '@/components/OptionsDropdown/OptionsDropdown'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { translateTemplate } from '@/regional/translation'
import { BORDER_WIDTH, Spacing } from '@/theme/sizes'
import { logError } from '@/utils/log'
import { fullAddressLookup, type RetrievedAddress } from './addressLookup'
import { useAddressSuggestions } from './useAddressSuggestions'

export type AddressLookupValues = { query: string }

type AddressLookupFormProps = {
  innerRef?: Ref<FormHandle<AddressLookupValues>>
  onSubmit: (address: RetrievedAddress) => void
}

/** A shorter text would match too many addresses. */
const MIN_QUERY_LENGTH = 4

/**
 * Translated at each call, not once when the module loads. Both the rule for empty text and a
 * failed pick show this message.
 */
const missing = () => translateTemplate`Either search for an address or enter manually`
const rules = () => object({ query: pipe(string(), nonEmpty(missing())) })

/** Suggests addresses as the shopper types, and submits the one that is picked. */
export function AddressLookupForm({ innerRef, onSubmit }: AddressLookupFormProps) {
  const handle = useRef<FormHandle<AddressLookupValues>>(null)
  const form = useFormHandle<AddressLookupValues>({
    empty: { query: '' },
    schema: rules(),
    // Nothing happens with the text itself, as the address reaches the parent through `choose`.
    onSubmit: () => undefined,
    handle,
  })
  // Without a dependency list this runs after every render, so the parent's ref follows the
  // current handle.
  useImperativeHandle(innerRef, () => handle.current as FormHandle<AddressLookupValues>)
  const { addressSuggestions, getAddressSuggestions } = useAddressSuggestions()
  // Only dims the list and marks it busy. Another suggestion can still be pressed, and then
  // replaces the pending pick.
  const [isPicking, setPicking] = useState(false)
  // Identifies the pending pick. A late result must not overwrite what the shopper has typed since.
  const pick = useRef<object>(undefined)
  // After unmounting, for example on a switch to manual entry, a late address no longer matches
  // and is not submitted.
  useEffect(() => () => void (pick.current = undefined), [])

  // Any change of the text cancels the pending pick, even one too short to search. For example,
  // `mil` sends no request and leaves the earlier suggestions in place, while `mill` starts a
  // search.
  const type = (query: string) => {
    pick.current = undefined
    setPicking(false)
    if (query.length >= MIN_QUERY_LENGTH) getAddressSuggestions(query)
  }
  const choose = (id: string) => {
    // A new object equals only itself, so two presses on the same suggestion still count as
    // different picks.
    const mine = (pick.current = {})
    setPicking(true)
    fullAddressLookup(id).then(
      (address) => {
        // `isPicking` stays set on success, because `AddressEntry` closes this form when it takes
        // the address.
        if (pick.current === mine) onSubmit(address)
      },
      (failure: Error) => {
        // A failure is logged even if its pick has been replaced, but only the current pick may
        // show an error or end the busy state.
        logError({ scope: 'Checkout', message: 'Failed to get the picked address', error: failure })
        if (pick.current !== mine) return
        setPicking(false)
        handle.current?.setErrors({ query: missing() })
      },
    )
  }

  return (
    <FormGroup>
      <FormField
        form={form}
        name="query"
        fullWidth
        formInputTestId="address-lookup-form-query"
        label={translateTemplate`Search your address`}
        placeholder={translateTemplate`Start typing your address or postcode...`}
        accessibilityLabel={translateTemplate`Enter your either your address or postcode`}
        accessibilityHint={translateTemplate`Start typing either your address or postcode to search for the address you want to use for delivery`}
        returnKeyType="search"
        onChangeText={type}
        onFocus={() => form.clearError('query')}
        onSubmitEditing={() => void handle.current?.submitForm()}
      >
        {addressSuggestions.length > 0 && (
          <View
            testID="address-lookup-suggestions"
            aria-busy={isPicking}
            style={{ marginTop: -BORDER_WIDTH, marginHorizontal: Spacing.XS, opacity: isPicking ? 0.5 : 1 }}
          >
            <OptionsDropdown
              optionsDropdownTestId="address-lookup-form-options"
              options={addressSuggestions.map(({ id, text }) => ({ value: id, text }))}
              onPressItem={choose}
            />
          </View>
        )}
      </FormField>
    </FormGroup>
  )
}
