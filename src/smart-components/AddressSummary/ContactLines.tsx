import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { Contact } from '@/checkout/checkoutRules'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { PhoneIcon } from '@/components/icons/PhoneIcon'
import { UserIcon } from '@/components/icons/UserIcon'
import { IconText } from '@/components/IconText/IconText'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

type IconLineProps = { Icon: typeof UserIcon; testId: string; children?: string | null }

export function IconLine({ Icon, testId, children }: IconLineProps) {
  const color = useColour(Colours.INTERACTIVE)
  return (
    <IconText iconTextTestId={testId} Icon={<Icon size={15} color={color} />}>
      {children}
    </IconText>
  )
}

type ContactLinesProps = {
  contact?: Contact | null
  address: string
  /** The prefix for the test ids of the lines. */
  testId?: string
  /** The phone line stays, with its icon alone, when there is no number. */
  alwaysShowsPhone?: boolean
  /** Further lines. */
  children?: ReactNode
}

/** Shows a recipient's name, address and contact details, as far as they are known. */
export function ContactLines({
  contact,
  address,
  testId: id = 'address-delivery',
  alwaysShowsPhone = false,
  children,
}: ContactLinesProps) {
  const name = [contact?.firstName, contact?.lastName].filter(Boolean).join(' ')
  return (
    <View style={{ gap: Spacing.XS }}>
      {!!name && (
        <IconLine Icon={UserIcon} testId={`${id}-name`}>
          {name}
        </IconLine>
      )}
      <IconLine Icon={LocationPinIcon} testId={`${id}-address`}>
        {address}
      </IconLine>
      {(alwaysShowsPhone || !!contact?.phoneNumber) && (
        <IconLine Icon={PhoneIcon} testId={`${id}-phone`}>
          {contact?.phoneNumber}
        </IconLine>
      )}
      {children}
    </View>
  )
}
