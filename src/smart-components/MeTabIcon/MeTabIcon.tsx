import { Badge } from '@/components/Badge/Badge'
import type { IconProps } from '@/components/icons/createSvg'
import { UserIcon } from '@/components/icons/UserIcon'
import { useMessages } from '@/messages/messages'

/** The shopper's own tab, with the messages that nobody has opened yet. */
export const MeTabIcon = (props: IconProps) => (
  <Badge containerTestId="me-tab-icon-badge" count={useMessages().count}>
    <UserIcon {...props} />
  </Badge>
)
