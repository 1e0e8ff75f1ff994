/** What a bubble is about, which chooses its icon. The backend may know others. */
export const SocialMessagingBubblesType = {
  GOING_QUICKLY: 'going-quickly',
  LAST_PURCHASED: 'last-purchased',
  LOCATION: 'location',
  POPULAR: 'popular',
  STARS: 'stars',
} as const

type SocialMessagingBubble = {
  type?: string | null
  /** With "${VALUE}" where the figure goes. */
  text?: string | null
  value?: string | null
}
export type SocialMessagingBubbles = readonly (SocialMessagingBubble | null)[] | null | undefined

/** Splits a bubble's text into two lines: the part before the figure, and the figure with the rest. */
export function bubbleLines({ text, value }: SocialMessagingBubble) {
  const [leadIn = '', rest = ''] = (text ?? '').split('${VALUE}')
  return { leadIn, figure: (value ?? '') + rest }
}
