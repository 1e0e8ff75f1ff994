import { View } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { formatAsPrice } from '@/regional/price'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

type Price = string | number

/** Limits the font scale: beside a button, a larger price would wrap between two digits. */
const MAX_FONT_SCALE = 1.2

type ProductPriceProps = {
  listPrice?: Price
  /** It is shown as a sale price only when it differs from the list price. */
  salePrice?: Price
}

export function ProductPrice({ listPrice, salePrice }: ProductPriceProps) {
  const saleColour = useColour(Colours.PROMOTION)
  if (!salePrice || salePrice === listPrice)
    return (
      <TextWidget
        properties={{ text: formatAsPrice(listPrice), size: 'lg' }}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
      />
    )
  return (
    <View>
      <TextWidget
        properties={{ text: formatAsPrice(listPrice), size: 'sm' }}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={{ color: Colours.MEDIUM_GREY }}
      />
      <TextWidget
        properties={{ text: formatAsPrice(salePrice), size: 'lg' }}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={{ color: saleColour }}
      />
    </View>
  )
}
