/*
 * Draws the part of the home delivery step in which a signed-in shopper picks a saved address or
 * asks to enter a new one. It keeps no state: the addresses and their loading state come from
 * useAddressesForDelivery, and each press is handed to the parent, which saves the address or
 * changes the part shown.
 */
import { StyleSheet, View } from 'react-native'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { GhostLoaderSavedAddresses } from '@/components/GhostLoader/GhostLoaderSavedAddresses'
import { SummaryCard } from '@/components/SummaryCard/SummaryCard'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { SavedAddresses } from '../SavedAddresses/SavedAddresses'
import type { SavedAddress, useAddressesForDelivery } from './useDeliveryAddress'

/**
 * Taken from the hook's return type, so that the parent can spread the hook's result into this
 * component and both stay in step.
 */
type SavedAddressListProps = Pick<
  ReturnType<typeof useAddressesForDelivery>,
  'addresses' | 'isLoading' | 'readAgain'
> & {
  /**
   * Compared with the saved addresses to mark the order's current one. It is missing while the
   * order has no delivery address.
   */
  selectedAddressId?: string | null
  onPressAddress: (address: SavedAddress) => void
  /**
   * Separate from onPressAddress because the marked address usually needs no saving: the parent
   * just leaves the list, unless an earlier write is still unconfirmed.
   */
  onPressSelected: (address: SavedAddress) => void
  onPressNew: () => void
}

const styles = StyleSheet.create({
  page: { gap: Spacing.M },
  inset: { marginHorizontal: SPACING_OUTSIDE },
})

/** Lists the account's addresses. The link to add a new one is shown even if they fail to load. */
export function SavedAddressList(props: SavedAddressListProps) {
  // Missing addresses mean loading or failure, and isLoading tells which. An empty list is
  // neither, so just the title and the card for a new address remain. During a refetch isLoading
  // stays false if addresses are known, which keeps them on screen.
  const { addresses, isLoading } = props
  return (
    <View style={styles.page}>
      <Text
        fontStyle={FontStyle.EXTRA_LARGE}
        textTestId="delivery-method-switch-title"
        accessibilityRole="header"
        accessibilityLabel={translateTemplate`A list of your saved addresses`}
        accessibilityHint={translateTemplate`Choose one of your saved addresses`}
        style={styles.inset}
      >
        {translateTemplate`Your saved addresses`}
      </Text>
      {isLoading && (
        <View style={styles.inset}>
          <GhostLoaderSavedAddresses />
        </View>
      )}
      {!addresses && !isLoading && <ErrorMessage onAction={props.readAgain} />}
      {!!addresses?.length && (
        <SavedAddresses
          addresses={addresses}
          selectedAddressId={props.selectedAddressId}
          onPressAddress={props.onPressAddress}
          onPressSelected={props.onPressSelected}
        />
      )}
      <SummaryCard
        summaryCardTestId="dispatch-method-delivery-add-new-address"
        showEditIcon={false}
        onPressEdit={props.onPressNew}
      >
        <Text
          fontStyle={FontStyle.MEDIUM}
          textTestId="dispatch-method-delivery-add-new-address-text"
          accessibilityLabel={translateTemplate`Add a new address for this delivery instead of using a saved address`}
          accessibilityHint={translateTemplate`Tap to add a new address for this delivery`}
        >
          {translateTemplate`Add new address...`}
        </Text>
      </SummaryCard>
    </View>
  )
}
