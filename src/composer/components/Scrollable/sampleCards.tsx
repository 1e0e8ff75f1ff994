/*
 * Holds ten sample cards, one promotion and nine alike, and the component that draws one of them.
 * The stories of both horizontal lists use them.
 */
import { cardPaddingsPresets } from '@/composer/style/presets'
import { CardLink } from '@/composer/widgets/CardLink/CardLink'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

/**
 * The `id` must be unique, as the lists use it as the key; `SampleCard` itself does not read it.
 */
type Card = { id: string; text: string; isPromotion?: boolean }

/** Sample cards for the component catalogue. */
export const sampleCards: Card[] = [
  { id: 'offer', text: 'Buy 1 Get 1 Free', isPromotion: true },
  ...Array.from({ length: 9 }, (_, i) => ({ id: `vitamins-${i + 1}`, text: 'Vitamins' })),
]

export function SampleCard({ text, isPromotion }: Card) {
  const color = useColour(isPromotion ? Colours.WHITE : Colours.INTERACTIVE)
  // The promotion keeps one background in both modes, to go with its white text.
  const background = isPromotion ? { light: Colours.POMEGRANATE, dark: Colours.POMEGRANATE } : undefined
  return (
    <CardLink properties={{ paddings: cardPaddingsPresets, shadowLevel: 1, background }}>
      <TextWidget properties={{ text, size: 'h5' }} style={{ color }} />
    </CardLink>
  )
}
