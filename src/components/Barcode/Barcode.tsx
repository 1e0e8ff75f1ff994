import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Colours } from '@/theme/colours'
import { decoration } from '../icons/createSvg'
import { useSymbol } from './useSymbol'

const HEIGHT = 100
const MODULE_WIDTH = 2
const MAX_WIDTH = 300

const encode = (text: string) => import('./code128').then(({ code128 }) => code128(text))

const bars = (modules: string) =>
  Array.from(modules.matchAll(/1+/g), ({ index, 0: bar }) => `M${index} 0h${bar.length}v1h-${bar.length}z`)

/** A barcode for the till. Show the text too, as not every text can be encoded, and keep a light margin around it. */
export function Barcode({ value }: { value: string }) {
  const modules = useSymbol(value, encode) ?? ''
  const width = Math.min(modules.length * MODULE_WIDTH, MAX_WIDTH)
  return (
    <View {...decoration} testID="barcode" style={{ width, height: HEIGHT, backgroundColor: Colours.WHITE }}>
      <Svg width={width} height={HEIGHT} viewBox={`0 0 ${modules.length} 1`} preserveAspectRatio="none">
        <Path d={bars(modules).join('')} fill={Colours.BLACK} />
      </Svg>
    </View>
  )
}
