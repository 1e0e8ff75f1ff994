/*
 * Draws the addresses of an account as a radio group with one row per address. The id under
 * `metadata.externalId` ties it together: it decides whether an address gets a row, which row is
 * active and which key the row has. The active address is moved to the front before the rows are
 * drawn.
 */
import { StyleSheet, View } from 'react-native'
import { getAddressSummaryForLocation, type ContactAddress } from '@/checkout/checkoutRules'
import { RadioButton } from '@/components/Radio/RadioButton'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { moveItemToIndex } from '@/utils/arrays'
import { ContactLines } from '../AddressSummary/ContactLines'

type SavedAddressesProps<Address> = {
  addresses: readonly Address[]
  onPressAddress: (address: Address) => void
  /** Called for a press on the chosen address. */
  onPressSelected: (address: Address) => void
  selectedAddressId?: string | null
}
type Saved = ContactAddress & { metadata?: { externalId?: string | null } | null }

const styles = StyleSheet.create({ list: { gap: Spacing.M, marginHorizontal: SPACING_OUTSIDE } })

/** The addresses of an account to choose from, the chosen one first. */
export function SavedAddresses<Address extends Saved>(props: SavedAddressesProps<Address>) {
  const { addresses, selectedAddressId, onPressAddress } = props
  // Without the `Boolean` check, an undefined `selectedAddressId` would equal the missing id of an
  // address without metadata, and that address would count as the chosen one.
  const isSelected = ({ metadata }: Address) =>
    Boolean(selectedAddressId) && metadata?.externalId === selectedAddressId
  const selected = addresses.find(isSelected)
  // With ids a, b and c and c selected, c gets the first row. If no address matches, the order of
  // the prop is kept.
  const inOrder = selected ? moveItemToIndex(addresses, selected, 0) : addresses
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {inOrder.map((address) => {
        const id = address.metadata?.externalId
        // An address without an id could not be told apart from the others.
        if (!id) return null
        return (
          <RadioButton
            key={id}
            radioButtonTestId="address-summary-customer-details"
            value={address}
            active={isSelected(address)}
            onPress={onPressAddress}
            onPressActive={props.onPressSelected}
          >
            <ContactLines contact={address.contact} address={getAddressSummaryForLocation(address)} />
          </RadioButton>
        )
      })}
    </View>
  )
}
