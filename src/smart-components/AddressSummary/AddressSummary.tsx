import {
  getAddressSummaryForLocation,
  joinFullAddressSummary,
  type ContactAddress,
} from '@/checkout/checkoutRules'
import { SummaryCard } from '@/components/SummaryCard/SummaryCard'
import { ContactLines } from './ContactLines'

type AddressSummaryProps = {
  address: ContactAddress
  onPress?: () => void
  /** Shows the whole address on separate lines. Otherwise only its beginning is shown. */
  showFullAddress?: boolean
}

/** A card that shows an order's address. */
export const AddressSummary = ({ address, onPress, showFullAddress }: AddressSummaryProps) => (
  <SummaryCard
    complete
    showEditIcon={false}
    summaryCardTestId="address-summary-customer-details"
    onPressEdit={onPress}
  >
    <ContactLines
      contact={address.contact}
      address={
        showFullAddress ? joinFullAddressSummary(address.address) : getAddressSummaryForLocation(address)
      }
    />
  </SummaryCard>
)
