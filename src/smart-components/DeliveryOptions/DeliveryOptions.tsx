/*
 * Loads the delivery options of a checkout and shows a loader, an error with a retry, a message
 * that nothing can be delivered, or the form. `useDeliveryOptions` supplies the list and its
 * state, and `firstChoice` derives the starting choice from it. `DeliveryOptionsForm` takes over
 * from there, and the parent submits it through `formRef`.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { deliveryNominatedDayIdVar } from '@/backend/localState'
import { useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { GhostLoaderDeliveryOptions } from '@/components/GhostLoader/GhostLoaderDeliveryOptions'
import { Text } from '@/components/Text/Text'
import type { FormHandle } from '@/forms/formHandle'
import { useAlertAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { firstChoice, type DeliveryDay, type DeliveryOptionsFormValues } from './choice'
import { DeliveryOptionsForm } from './DeliveryOptionsForm'
import { useDeliveryOptions } from './useDeliveryOptions'

type DeliveryOptionsProps = {
  checkoutId: string
  /** The id of the option that the checkout holds so far. */
  currentId?: string | null
  /** The delivery instructions saved so far. */
  instructions?: string | null
  /** This ref is null while there are no options to choose from. */
  formRef: Ref<FormHandle<DeliveryOptionsFormValues>>
  onSubmit: (values: DeliveryOptionsFormValues, day?: DeliveryDay) => unknown
}

const styles = StyleSheet.create({
  title: { marginVertical: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
  inset: { marginHorizontal: SPACING_OUTSIDE },
})

/** Shows the delivery options for the checkout's address. */
export function DeliveryOptions(props: DeliveryOptionsProps) {
  const { options, isLoading, isStaff, readAgain } = useDeliveryOptions(props.checkoutId)
  // After a save without an answer, the cached checkout may be out of date. What the backend has marked is not.
  const { unconfirmedWrite } = useUnconfirmedWrite(props.checkoutId)
  // Only an empty list gives a message. While `options` is undefined the comparison fails and this
  // is false, so loading or a failure is not taken for an address without delivery.
  const none =
    options?.length === 0 && translateTemplate`We can't deliver to this address. Please choose another one.`
  // Called on every render, as hooks must be, with false when there is nothing to announce.
  useAlertAnnouncement(none)
  // An empty string stands for no current option. With an unconfirmed write, a `currentId` of
  // 'post' becomes '' and `firstChoice` has to do without it.
  const currentId = (!unconfirmedWrite && props.currentId) || ''
  // The error needs both a missing list and the end of loading, so it does not replace options
  // that are there. The values for the form are a new object on every render. The saved day is
  // read here for `firstChoice`, and the form reads the same variable for its own first state, so
  // both start from one day.
  return (
    <View testID="delivery-options-container">
      <Text
        fontStyle={FontStyle.LARGE}
        textTestId="delivery-options-title"
        accessibilityRole="header"
        accessibilityLabel={translateTemplate`Delivery options form`}
        accessibilityHint={translateTemplate`Choose your preferred delivery option`}
        style={styles.title}
      >
        {translateTemplate`Delivery options`}
      </Text>
      {isLoading && (
        <View testID="delivery-options-form-loader" style={styles.inset}>
          <GhostLoaderDeliveryOptions />
        </View>
      )}
      {!options && !isLoading && <ErrorMessage onAction={readAgain} />}
      {!!none && (
        <Text textTestId="delivery-options-none" accessibilityRole="alert" style={styles.inset}>
          {none}
        </Text>
      )}
      {!!options?.length && (
        <DeliveryOptionsForm
          options={options}
          isStaff={isStaff}
          formRef={props.formRef}
          onSubmit={props.onSubmit}
          formValues={{
            ...firstChoice(options, currentId, deliveryNominatedDayIdVar()),
            instructions: props.instructions ?? '',
          }}
        />
      )}
    </View>
  )
}
