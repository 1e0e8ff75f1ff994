import { createHash } from 'node:crypto'
import { seeded } from '../core/seeded'

/**
 * A shopper who can sign in has the fields of the schema's UserData, and some that only the identity provider knows.
 */
export type Shopper = {
  id: string
  atgId: string
  ochId: string
  ochIdHash: string
  digitalIdHash: string
  firstName: string
  lastName: string
  email: string
  mobileNumber: string
  emailVerified: boolean
}

const hash = (text: string) => createHash('sha256').update(text).digest('hex')

const shopper = (
  number: number,
  firstName: string,
  lastName: string,
  mobileNumber: string,
  emailVerified = true,
  email = `${firstName}.${lastName}@example.com`.toLowerCase().replace(/[ ']/g, ''),
) => ({
  id: `${10_000 + number}`,
  atgId: `${20_000 + number}`,
  ochId: `${30_000 + number}`,
  ochIdHash: hash(`och ${number}`),
  digitalIdHash: hash(`digital ${number}`),
  firstName,
  lastName,
  email,
  mobileNumber,
  emailVerified,
})

export const shoppers = seeded<Shopper[]>(() => [
  shopper(1, 'Emma', 'Clarke', '+447700900101'),
  shopper(2, 'Niamh', "O'Sullivan", '+353209110102'),
  shopper(3, 'Daan', 'de Vries', '+31600000103'),
  shopper(4, 'Priya', 'Patel', '+447700900104', false),
  shopper(5, 'Grace', 'Bennett', '+447700900105'),
  shopper(6, 'Tom', 'Hughes', '+447700900106'),
  shopper(7, 'Lotte', 'Bakker', '+31600000107'),
  // This shopper has no email address, so the checkout has to ask for one.
  shopper(8, 'Hannah', 'Reed', '+447700900108', true, ''),
])

/** Numbers are never given twice, not even after an account was deleted. */
const lastNumber = seeded(() => 8)

export function addShopper(firstName: string, lastName: string, email: string, emailVerified: boolean) {
  const added = shopper(++lastNumber.current, firstName, lastName, '', emailVerified, email)
  shoppers.current.push(added)
  return added
}
