import { useState } from 'react'
import { View } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { useWindowSize } from '@/platform/size'
import { FontStyle, fontScaleLimit, FontStyleSheet, LineHeight } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'

const { fontSize } = FontStyleSheet.light[FontStyle.HEADING_SIX]
// In its parent's column a phone would make it no higher than that, and no name would seem too long.
const measured = { position: 'absolute', top: 0, left: 0, right: 0 } as const

type ProductNameProps = { name: string }

function FittedName({ name }: ProductNameProps) {
  const text = unbroken(name)
  const [, product, packSize] = /^(.+?),? ([^ ]*\d[^ ]*)$/.exec(text) ?? []
  const [isTooLong, setTooLong] = useState(false)
  const { fontScale } = useWindowSize()
  // The text is scaled here, because Android limits only the size of letters, and the lines would outgrow their room.
  const scale = Math.min(fontScale, fontScaleLimit(FontStyle.HEADING_SIX))
  const style = { fontSize: fontSize * scale, lineHeight: LineHeight.LARGE * scale }
  const height = 2 * style.lineHeight
  const draw = (words: string | undefined, numberOfLines?: number) => (
    <TextWidget
      properties={{ text: words, size: 'h6' }}
      numberOfLines={numberOfLines}
      allowFontScaling={false}
      style={style}
    />
  )

  return (
    <View style={{ height, overflow: 'hidden' }}>
      {isTooLong && packSize ? (
        <>
          {draw(product, 1)}
          {draw(packSize, 1)}
        </>
      ) : (
        <View
          onLayout={({ nativeEvent }) => setTooLong(nativeEvent.layout.height > 1.1 * height)}
          style={measured}
        >
          {draw(text, packSize ? undefined : 2)}
        </View>
      )}
    </View>
  )
}

/** Shows a product's name in two lines. When the name is longer, the second line is kept for the pack size. */
export function ProductName({ name }: ProductNameProps) {
  const { width, fontScale } = useWindowSize()
  // The key has the name measured again when the window's width or the size of text changes.
  return <FittedName key={`${name} ${width} ${fontScale}`} name={name} />
}
