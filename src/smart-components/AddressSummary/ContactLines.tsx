import { View } from 'react-native'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { PhoneIcon } from '@/components/icons/PhoneIcon'
import { UserIcon } from '@/components/icons/UserIcon'
import { IconText } from '@/components/IconText/IconText'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

type Text = string | null | undefined
export type Contact = { firstName?: Text; lastName?: Text; phoneNumber?: Text }
/** As far as it is shown. */
export type ContactAddress = {
  contact?: Contact | null
  address?: { addressLine1?: Text; addressLine2?: Text; city?: Text; postalCode?: Text } | null
}

type LineProps = { Icon: typeof UserIcon; id: string; children?: string | null }

function Line({ Icon, id, children }: LineProps) {
  const color = useColour(Colours.INTERACTIVE)
  return (
    <IconText iconTextTestId={`address-delivery-${id}`} Icon={<Icon size={15} color={color} />}>
      {children}
    </IconText>
  )
}

/** Who something is sent to, where that is, and how to reach them if that is known. */
export const ContactLines = ({ contact, address }: { contact?: Contact | null; address: string }) => (
  <View style={{ gap: Spacing.XS }}>
    <Line Icon={UserIcon} id="name">
      {[contact?.firstName, contact?.lastName].filter(Boolean).join(' ')}
    </Line>
    <Line Icon={LocationPinIcon} id="address">
      {address}
    </Line>
    {!!contact?.phoneNumber && (
      <Line Icon={PhoneIcon} id="phone">
        {contact.phoneNumber}
      </Line>
    )}
  </View>
)
