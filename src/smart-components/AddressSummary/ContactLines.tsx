import { View } from 'react-native'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { PhoneIcon } from '@/components/icons/PhoneIcon'
import { UserIcon } from '@/components/icons/UserIcon'
import { IconText } from '@/components/IconText/IconText'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

type Text = string | null | undefined
type Contact = { firstName?: Text; lastName?: Text; phoneNumber?: Text }
/** As far as it is shown. */
export type ContactAddress = {
  contact?: Contact | null
  address?: { addressLine1?: Text; addressLine2?: Text; city?: Text; postalCode?: Text } | null
}

type IconLineProps = { Icon: typeof UserIcon; testId: string; children?: string | null }

export function IconLine({ Icon, testId, children }: IconLineProps) {
  const color = useColour(Colours.INTERACTIVE)
  return (
    <IconText iconTextTestId={testId} Icon={<Icon size={15} color={color} />}>
      {children}
    </IconText>
  )
}

export const nameOf = (contact: Contact | null | undefined) =>
  [contact?.firstName, contact?.lastName].filter(Boolean).join(' ')

/** Who something is sent to, where that is, and how to reach them if that is known. */
export const ContactLines = ({ contact, address }: { contact?: Contact | null; address: string }) => (
  <View style={{ gap: Spacing.XS }}>
    <IconLine Icon={UserIcon} testId="address-delivery-name">
      {nameOf(contact)}
    </IconLine>
    <IconLine Icon={LocationPinIcon} testId="address-delivery-address">
      {address}
    </IconLine>
    {!!contact?.phoneNumber && (
      <IconLine Icon={PhoneIcon} testId="address-delivery-phone">
        {contact.phoneNumber}
      </IconLine>
    )}
  </View>
)
