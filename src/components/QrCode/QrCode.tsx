import { useEffect, useState } from 'react'
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Colours } from '@/theme/colours'
import { decoration } from '../icons/createSvg'

// Only members have one, and its library is large.
const modulesOf = (text: string) => import('./qrModules').then(({ qrModules }) => qrModules(text))

type QrCodeProps = {
  /** Without a text the square stays white. */
  value?: string
  /** Width and height. */
  size: number
  testID?: string
}

/** A code for a till or another phone to scan. */
export function QrCode({ value, size, testID = 'qr-code' }: QrCodeProps) {
  const [code, setCode] = useState<{ value: string; size: number; path: string }>()
  useEffect(() => {
    let isWanted = true
    if (value)
      modulesOf(value).then(
        (modules) => {
          if (isWanted) setCode({ value, ...modules })
        },
        () => undefined,
      )
    return () => {
      isWanted = false
    }
  }, [value])

  return (
    <View
      {...decoration}
      testID={testID}
      style={{ width: size, height: size, backgroundColor: Colours.WHITE }}
    >
      {/* The code of another card must not be scanned meanwhile. */}
      {code && code.value === value && (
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
