import type { UserDataFragment } from '@/backend/documents/GetUserData.generated'

// Sample records as the backend sends them. A test names only the fields that it is about.

export const aShopper = (fields: Partial<UserDataFragment> = {}): UserDataFragment => ({
  id: 'user-1',
  atgId: 'atg-1',
  ochId: 'och-1',
  ochIdHash: 'hash-1',
  firstName: 'Ann',
  lastName: 'Fields',
  email: 'ann@example.com',
  mobileNumber: '07700900123',
  digitalIdHash: 'digital-1',
  ...fields,
})
