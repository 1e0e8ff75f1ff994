import { Badge } from '@/components/Badge/Badge'
import type { IconProps } from '@/components/icons/createSvg'
import { UserIcon } from '@/components/icons/UserIcon'
import { useMessages } from '@/messages/messages'

/** The icon of the shopper's own tab, with the number of unread messages. */
export const MeTabIcon = (props: IconProps) => (
  <Badge containerTestId="me-tab-icon-badge" count={useMessages().count}>
    <UserIcon {...props} />
  </Badge>
)
