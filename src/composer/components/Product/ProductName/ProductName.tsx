import { useState } from 'react'
import { View } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { useWindowSize } from '@/platform/size'
import { FontStyle, fontScaleLimit, LineHeight } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'

const style = { lineHeight: LineHeight.LARGE }
// In its parent's column a phone would make it no higher than that, and no name would seem too long.
const measured = { position: 'absolute', top: 0, left: 0, right: 0 } as const

type ProductNameProps = { name: string }

function FittedName({ name }: ProductNameProps) {
  const text = unbroken(name)
  const [, product, packSize] = /^(.+?),? ([^ ]*\d[^ ]*)$/.exec(text) ?? []
  const [isTooLong, setTooLong] = useState(false)
  const { fontScale } = useWindowSize()
  const height = 2 * style.lineHeight * Math.min(fontScale, fontScaleLimit(FontStyle.HEADING_SIX))

  return (
    <View style={{ height, overflow: 'hidden' }}>
      {isTooLong && packSize ? (
        <>
          <TextWidget properties={{ text: product, size: 'h6' }} numberOfLines={1} style={style} />
          <TextWidget properties={{ text: packSize, size: 'h6' }} numberOfLines={1} style={style} />
        </>
      ) : (
        <View
          onLayout={({ nativeEvent }) => setTooLong(nativeEvent.layout.height > 1.1 * height)}
          style={measured}
        >
          <TextWidget
            properties={{ text, size: 'h6' }}
            numberOfLines={packSize ? undefined : 2}
            style={style}
          />
        </View>
      )}
    </View>
  )
}

/** Shows a product's name in two lines. When the name is longer, the second line is kept for the pack size. */
export const ProductName = ({ name }: ProductNameProps) => (
  // The key has the name measured again when the window's width changes.
  <FittedName key={`${name} ${useWindowSize().width}`} name={name} />
)
