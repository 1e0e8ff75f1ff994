/*
 * Supplies a shopper's saved addresses: a fixed list chosen by first name, followed by those
 * entered while the sandbox runs. Saving reads the same combined list, so it finds duplicates in
 * both parts and numbers a new entry after them. Entered addresses are kept in a map whose key is
 * the shopper object itself, so reading them back takes the same object, not a copy with the same
 * id.
 */
import { seeded } from '../core/seeded'
import type { Shopper } from '../users/shoppers'

export type Address = {
  addressLine1?: string | null
  addressLine2?: string | null
  addressLine3?: string | null
  postalCode?: string | null
  city?: string | null
  country?: string | null
}

/**
 * The entries are read by position, so an address without a second line keeps an empty text in its
 * place.
 */
type Place = [line1: string, line2: string, city: string, postalCode: string]

/** The saved addresses are keyed by first name. The first is the default, and the last has no external id. */
const places: Record<string, { country: string; list: Place[] }> = {
  Emma: {
    country: 'GB',
    list: [
      ['14 Meadowsweet Lane', '', 'Nether Wrenford', 'ZW3 8QT'],
      ['Unit 6, Tannery Yard', '31 Copperwell Street', 'Wrenford', 'ZW1 4BD'],
      ['Quay Cottage', 'Harbour Steps', 'Isle of Merrow', 'ZW8 2PD'],
      ['The Lighthouse', '', 'Outer Skerrow', 'ZW9 1AA'],
      ['2 Orchard Rise', '', 'Little Hathering', 'ZW7 5LN'],
    ],
  },
  Niamh: {
    country: 'IE',
    list: [
      ['7 Rowan Terrace', '', 'Ballyfern', 'H99 X2K4'],
      ['Apartment 12, Mill House', 'Quay Road', 'Carrickwell', 'V99 D8F1'],
      ['3 Chapel Lane', '', 'Kilmorna', 'H99 T5P2'],
    ],
  },
  Daan: {
    country: 'NL',
    list: [
      ['Lindelaan 22', '', 'Oosterveen', '9990 AB'],
      ['Kade 5 III', '', 'Westerhaven', '9991 CD'],
      ['Duinpad 3', '', 'Eiland Noorderoog', '9995 EF'],
      ['Molenweg 41', '', 'Oosterveen', '9990 GH'],
    ],
  },
}

type Saved = {
  contact: object
  address: Address
  metadata: { defaultContact: boolean; defaultDelivery: boolean; externalId: string | null }
}

/** The addresses that shoppers have entered since the sandbox started. */
const entered = seeded(() => new Map<Shopper, Saved[]>())

export function savedAddressesOf(shopper: Shopper): Saved[] {
  const { firstName, lastName, mobileNumber, id } = shopper
  // A first name that is not in the table gives an empty list, so such a shopper has only the
  // addresses entered here.
  const { country = '', list = [] } = places[firstName] ?? {}
  // With four addresses and the shopper id "s1", the external ids are s1-1, s1-2, s1-3 and null.
  // The check on `i` lets a single address keep its id, although it is also the last.
  const known = list.map(([addressLine1, addressLine2, city, postalCode], i) => ({
    contact: { firstName, lastName, phoneNumber: mobileNumber },
    address: { addressLine1, addressLine2, city, postalCode, country },
    metadata: {
      defaultContact: i === 0,
      defaultDelivery: i === 0,
      externalId: i && i === list.length - 1 ? null : `${id}-${i + 1}`,
    },
  }))
  return [...known, ...(entered.current.get(shopper) ?? [])]
}

/** Saves an address, so that a returning shopper need not type it again. */
export function saveAddress(shopper: Shopper, contact: object, address: Address): Saved {
  const saved = savedAddressesOf(shopper)
  // The comparison is exact, including capitals, but leaves out the third line, the country and
  // the contact. An address that differs only in those returns the earlier entry unchanged.
  const same = saved.find((one) => textOfAddress(one.address) === textOfAddress(address))
  if (same) return same
  // Only the very first address becomes the default, so saving never creates a second one.
  const isFirst = !saved.length
  // The number follows the whole list: after four addresses the next id ends in 5. Nothing is
  // removed from the list here, so numbers are not reused.
  const metadata = {
    defaultContact: isFirst,
    defaultDelivery: isFirst,
    externalId: `${shopper.id}-${saved.length + 1}`,
  }
  const added = { contact, address, metadata }
  // The map has no entry until the shopper's first new address, hence the empty fallback.
  entered.current.set(shopper, [...(entered.current.get(shopper) ?? []), added])
  return added
}

/** Formats an address as "14 Meadowsweet Lane, Nether Wrenford, ZW3 8QT". */
export const textOfAddress = ({ addressLine1, addressLine2, city, postalCode }: Address) =>
  [addressLine1, addressLine2, city, postalCode].filter(Boolean).join(', ')
