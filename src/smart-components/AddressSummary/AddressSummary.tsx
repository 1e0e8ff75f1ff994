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
  /** In lines of its own; otherwise its beginning is enough to know it by. */
  showFullAddress?: boolean
}

/** Where an order goes to, on a card. */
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
