import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Colours } from '@/theme/colours'
import { useSymbol } from '../Barcode/useSymbol'
import { decoration } from '../icons/createSvg'

const encode = (text: string) => import('./qrModules').then(({ qrModules }) => qrModules(text))

type QrCodeProps = {
  /** Without a text the square stays white. */
  value?: string
  /** Width and height. */
  size: number
  testID?: string
}

/** A code for a till or another phone to scan. */
export function QrCode({ value, size, testID = 'qr-code' }: QrCodeProps) {
  const code = useSymbol(value, encode)
  return (
    <View
      {...decoration}
      testID={testID}
      style={{ width: size, height: size, backgroundColor: Colours.WHITE }}
    >
      {code && (
        <Svg
          testID={`${testID}-modules`}
          width={size}
          height={size}
          viewBox={`0 0 ${code.size} ${code.size}`}
        >
          <Path d={code.path} fill={Colours.BLACK} />
        </Svg>
      )}
    </View>
  )
}
