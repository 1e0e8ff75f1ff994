import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackAddDeliveryOption, trackAddShippingInfo } from '@/analytics/tracking/checkout'
import { useAddDeliveryOptionToCheckout, useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
import { ActionSheetScreen } from '@/components/ActionSheetScreen/ActionSheetScreen'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { Text } from '@/components/Text/Text'
import { TextLink } from '@/components/TextLink/TextLink'
import type { FormHandle } from '@/forms/formHandle'
import { usePartFocus } from '@/hooks/usePartFocus'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { useBackWithin } from '@/navigation/service/useBackWithin'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { AddressEntry } from '../AddressEntry/AddressEntry'
import type { AddressLookupValues } from '../AddressEntry/AddressLookupForm'
import { confirmAddress } from '../AddressEntry/confirmAddress'
import { AddressSummary } from '../AddressSummary/AddressSummary'
import { BackgroundObscurity } from '../BackgroundObscurity/BackgroundObscurity'
import { formValuesOf, type ContactFormValues } from '../ContactForm/contactFields'
import type { DeliveryDay, DeliveryOptionsFormValues } from '../DeliveryOptions/choice'
import { DeliveryOptions } from '../DeliveryOptions/DeliveryOptions'
import { SavedAddressList } from './SavedAddressList'
import {
  useAddressesForDelivery,
  useSaveAddress,
  useSelectedAddress,
  type SavedAddress,
} from './useDeliveryAddress'

type DispatchMethodDeliveryProps = {
  checkoutId: string
  /** Called once the choice has been saved. */
  onComplete?: () => void
}

const styles = StyleSheet.create({
  page: { ...formColumn, paddingTop: Spacing.M, paddingBottom: Spacing.M },
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  link: { marginHorizontal: SPACING_OUTSIDE },
})

/** The home delivery step: the shopper chooses a saved or new address, then a delivery option. */
export function DispatchMethodDelivery({ checkoutId, onComplete }: DispatchMethodDeliveryProps) {
  const { user } = useAuthentication()
  const isGuest = !user
  const selected = useSelectedAddress(checkoutId)
  const saved = useAddressesForDelivery(checkoutId, isGuest)
  const { saveKnown, saveNew, status: addressStatus } = useSaveAddress(checkoutId)
  const { addDeliveryOptionToCheckout, addDeliveryOptionToCheckoutStatus: optionStatus } =
    useAddDeliveryOptionToCheckout()
  const { unconfirmedWrite } = useUnconfirmedWrite(checkoutId)
  const notifyFailure = useNotifyFailure()
  const tellIfLeft = useTellIfLeft()

  const first = isGuest ? 'entry' : 'list'
  // An address that becomes known later, as from an earlier save, must not replace what the shopper is about to use.
  const [opened, setOpened] = useState<'entry' | 'list' | undefined>(selected ? undefined : first)
  const part = opened ?? (selected ? 'options' : first)
  // Guests have no list to go back to.
  const isAboveList = part === 'entry' && !isGuest
  useBackWithin(isAboveList || (part === 'list' && Boolean(selected)), () =>
    setOpened(isAboveList ? 'list' : undefined),
  )

  const contactForm = useRef<FormHandle<ContactFormValues>>(null)
  const lookupForm = useRef<FormHandle<AddressLookupValues>>(null)
  // The form is kept in state rather than a ref, because there is nothing to confirm until it has mounted.
  const [optionsForm, setOptionsForm] = useState<FormHandle<DeliveryOptionsFormValues> | null>(null)

  /** Shows the options for an address that has been saved, unless the shopper has gone back from that part meanwhile. */
  const leavePart = (saved: typeof opened) => setOpened((now) => (now === saved ? undefined : now))

  const chooseSaved = (address: SavedAddress) =>
    void saveKnown(address).then(() => leavePart('list'), notifyFailure)
  // After a save without an answer, the order may go to another address than the marked one, which is saved again then.
  const keepChosen = (address: SavedAddress) => (unconfirmedWrite ? chooseSaved(address) : leavePart('list'))
  const confirmNew = async () => {
    if (!(await confirmAddress(contactForm.current, lookupForm.current))) return
    leavePart('entry')
    // The saved addresses are refetched, so that the new one is listed if the shopper changes the address again.
    if (!isGuest) saved.readAgain()
  }
  const saveOption = async (values: DeliveryOptionsFormValues, day?: DeliveryDay) => {
    const { option, subOption, instructions } = values
    await addDeliveryOptionToCheckout(
      checkoutId,
      option,
      subOption || undefined,
      instructions || undefined,
      day,
    )
    void trackAddDeliveryOption(option)
    void trackAddShippingInfo(option)
    onComplete?.()
  }

  const entryValues = formValuesOf(
    user ? { contact: { firstName: user.firstName, lastName: user.lastName } } : (selected ?? {}),
  )
  const isEntry = part === 'entry'
  const isSavingAddress = addressStatus === AsyncStatus.LOADING
  const start = usePartFocus(part, isSavingAddress)

  return (
    <BackgroundObscurity>
      <ActionSheetScreen
        actionSheetScreenTestId="dispatch-method-delivery-screen-delivery"
        analyticsName="Delivery - Delivery"
        hideSheet={part === 'list'}
        isSaving={part !== 'list' && [addressStatus, optionStatus].includes(AsyncStatus.LOADING)}
        actions={
          <RequestButton
            key={part}
            type="primary"
            buttonText={translateTemplate`Confirm`}
            accessibilityLabel={translateTemplate`Button to add new delivery information`}
            accessibilityHint={translateTemplate`Tap to add new delivery information`}
            requestButtonTestId={`dispatch-method-delivery-submit-delivery-${isEntry ? 'address' : 'option'}`}
            status={isEntry ? addressStatus : optionStatus}
            disabled={!isEntry && !optionsForm}
            onPress={() => tellIfLeft(isEntry ? confirmNew() : optionsForm?.submitForm())}
          />
        }
      >
        {/* The list has no button to show the progress. The loader also prevents choosing a second address meanwhile. */}
        <OverlayLoader
          loading={part === 'list' && isSavingAddress}
          opacity={0.6}
          overlayLoaderTestId="dispatch-method-delivery-loader"
        >
          {/* The key makes each part start scrolled to the top. */}
          <ScrollView
            key={part}
            avoidsKeyboard
            scrollViewTestId="dispatch-method-delivery-scroll-view"
            style={styles.page}
          >
            {/* Phones flatten a view that only wraps others, which would leave nothing to move the focus to. */}
            <View ref={start} collapsable={false}>
              {isEntry && (
                <AddressEntry
                  contactFormRef={contactForm}
                  addressLookupFormRef={lookupForm}
                  formValues={entryValues}
                  isGuest={isGuest}
                  onSubmit={saveNew}
                  onSelectUseSavedAddress={selected && (() => setOpened(undefined))}
                />
              )}
              {part === 'list' && (
                <SavedAddressList
                  {...saved}
                  selectedAddressId={selected?.metadata?.externalId}
                  onPressAddress={chooseSaved}
                  onPressSelected={keepChosen}
                  onPressNew={() => setOpened('entry')}
                />
              )}
              {part === 'options' && selected && (
                <View>
                  <Text
                    fontStyle={FontStyle.LARGE}
                    textTestId="delivery-selected-address-title"
                    accessibilityRole="header"
                    style={styles.title}
                  >
                    {translateTemplate`Delivery address`}
                  </Text>
                  <AddressSummary address={selected} showFullAddress />
                  <TextLink
                    textLinkTestID="delivery-use-different-address-link"
                    linkText={
                      isGuest ? translateTemplate`Edit address` : translateTemplate`Use different address`
                    }
                    accessibilityLabel={
                      isGuest
                        ? translateTemplate`Button to edit the address for this order`
                        : translateTemplate`Button to use a different address`
                    }
                    accessibilityHint={
                      isGuest
                        ? translateTemplate`Tap to edit the address for this order`
                        : translateTemplate`Tap to use a different address from your addresses`
                    }
                    onPressLink={() => setOpened(isGuest ? 'entry' : 'list')}
                    style={styles.link}
                  />
                  <DeliveryOptions
                    // Options differ by address, so they reload when it changes. The shopper may get here before a new
                    // address is saved.
                    key={JSON.stringify(selected.address)}
                    checkoutId={checkoutId}
                    currentId={selected.optionId}
                    instructions={selected.instructions}
                    formRef={setOptionsForm}
                    onSubmit={saveOption}
                  />
                </View>
              )}
            </View>
          </ScrollView>
        </OverlayLoader>
      </ActionSheetScreen>
    </BackgroundObscurity>
  )
}
