import { View } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { formatAsPrice } from '@/regional/price'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

type Price = string | number

/** Beside a button there is no room for more: a price that is too wide breaks between two digits. */
const LARGEST = 1.2

type ProductPriceProps = {
  listPrice?: Price
  /** Alone it counts only where it differs. */
  salePrice?: Price
}

export function ProductPrice({ listPrice, salePrice }: ProductPriceProps) {
  const saleColour = useColour(Colours.PROMOTION)
  if (!salePrice || salePrice === listPrice)
    return (
      <TextWidget
        properties={{ text: formatAsPrice(listPrice), size: 'lg' }}
        maxFontSizeMultiplier={LARGEST}
      />
    )
  return (
    <View>
      <TextWidget
        properties={{ text: formatAsPrice(listPrice), size: 'sm' }}
        maxFontSizeMultiplier={LARGEST}
        style={{ color: Colours.MEDIUM_GREY }}
      />
      <TextWidget
        properties={{ text: formatAsPrice(salePrice), size: 'lg' }}
        maxFontSizeMultiplier={LARGEST}
        style={{ color: saleColour }}
      />
    </View>
  )
}
