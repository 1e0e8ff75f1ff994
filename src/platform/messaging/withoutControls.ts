import type { ContentCard } from '@/messages/messages'

export type DeliveredCard = ContentCard & { isControl?: boolean }

/**
 * Leaves out the control cards. To measure what a campaign achieves, the service delivers such a card to some shoppers
 * in place of the message.
 */
export const withoutControls = (cards: DeliveredCard[] | undefined): ContentCard[] | undefined =>
  cards?.filter(({ isControl }) => !isControl)
