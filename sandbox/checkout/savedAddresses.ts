/*
 * Supplies the addresses that a shopper has saved, looked up by first name in a fixed table. Each
 * short row is expanded into a contact, an address and metadata, with the shopper's own name and
 * number as the contact.
 */
import type { Shopper } from '../shoppers'

export type Address = {
  addressLine1?: string | null
  addressLine2?: string | null
  addressLine3?: string | null
  postalCode?: string | null
  city?: string | null
  country?: string | null
}

/**
 * All four parts are strings, so the compiler won't notice if two are swapped in a row.
 */
type Place = [line1: string, line2: string, city: string, postalCode: string]

/** By first name, in the shopper's own country. The first is the default; the last is not known elsewhere. */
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

export function savedAddressesOf({ firstName, lastName, mobileNumber, id }: Shopper) {
  // A first name that isn't in the table gives an empty list.
  const { country = '', list = [] } = places[firstName] ?? {}
  // With five rows and shopper id 3, the external ids are 3-1 to 3-4 and then null. The first row
  // keeps its id even if it is also the last.
  return list.map(([addressLine1, addressLine2, city, postalCode], i) => ({
    contact: { firstName, lastName, phoneNumber: mobileNumber },
    address: { addressLine1, addressLine2, city, postalCode, country },
    metadata: {
      defaultContact: i === 0,
      defaultDelivery: i === 0,
      externalId: i && i === list.length - 1 ? null : `${id}-${i + 1}`,
    },
  }))
}
