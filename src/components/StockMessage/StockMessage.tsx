/*
 * Turns one boolean into an icon, its colour and a translated text, and hands them to IconText for
 * layout. The three choices depend on the same flag, so they must be changed together.
 */
import { translateTemplate } from '@/regional/translation'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import type { FontStyle } from '@/theme/typeScale'
import { CheckIcon } from '../icons/CheckIcon'
import { CrossIcon } from '../icons/CrossIcon'
import { IconText } from '../IconText/IconText'

type StockMessageProps = { inStock: boolean; fontStyle?: FontStyle }

/** Says whether a store has the product in stock. */
export function StockMessage({ inStock, fontStyle }: StockMessageProps) {
  // This colour is passed to the icon only, not to the text.
  const color = useColour(inStock ? Colours.INTERACTIVE : ERROR_TEXT)
  const Icon = inStock ? CheckIcon : CrossIcon
  return (
    <IconText
      iconTextTestId="stock-message-text"
      fontStyle={fontStyle}
      Icon={<Icon size={16} color={color} />}
    >
      {inStock ? translateTemplate`In stock in store` : translateTemplate`Out of stock`}
    </IconText>
  )
}
