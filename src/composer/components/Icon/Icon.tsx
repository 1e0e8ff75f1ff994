import { useState } from 'react'
import { View } from 'react-native'
import type { IconProps } from '@/components/icons/createSvg'
import { RemoteSvg, SvgText } from '@/components/icons/ForeignSvg'
import { sizeOf } from '@/composer/sizeOf'
import { useLocalisation } from '@/regional/locales'
import { SupportedLocale } from '@/regional/sharedRegionConfig'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { dutchIcons, icons } from './icons'

/** An icon as the content service describes it. `xml` takes precedence over `url`, and `url` over `type`. */
export type ContentIcon = {
  /** One of the names in icons.ts; any other draws nothing. */
  type?: string
  /** An SVG document. */
  xml?: string
  /** The address of an SVG document. */
  url?: string
  color?: Partial<ColourPair>
}
type ContentIconProps = ContentIcon & {
  /** Named icons scale this size with the window; SVG documents use it unchanged. */
  size?: number
  /** Applies to named icons only. */
  style?: IconProps['style']
}

export function Icon({ type = '', xml, url, color, size: givenSize, style }: ContentIconProps) {
  const size = sizeOf(givenSize) ?? 24
  const { languageCode, countryCode } = useLocalisation().locales
  const colour = useColour({
    light: color?.light || Colours.INTERACTIVE_LIGHT,
    dark: color?.dark || Colours.INTERACTIVE_DARK,
  })
  const [isLoading, setLoading] = useState(Boolean(url))

  const drawing = { width: size, height: size, fill: colour, color: colour }
  if (xml) return <SvgText xml={xml} testID="icon-xml" {...drawing} />
  if (url)
    return (
      <>
        {isLoading && (
          <View
            testID="icon-loader"
            style={{ width: size, height: size, backgroundColor: Colours.LIGHT_GREY }}
          />
        )}
        <RemoteSvg uri={url} testID="icon-uri" {...drawing} onSettled={() => setLoading(false)} />
      </>
    )

  const isDutch = `${languageCode}-${countryCode}` === SupportedLocale.NL_NL
  const [Named, own] = ((isDutch && dutchIcons.get(type)) || icons.get(type))?.() ?? []
  return Named && <Named color={colour} size={size} style={style} svgTestID="icon" {...own} />
}
