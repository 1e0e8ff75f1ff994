import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { parse, SvgAst, type JsxAST } from 'react-native-svg'
import { inert } from '@/platform/inert'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'

export type IconProps = {
  color?: string
  /** Fills the shapes; otherwise they are outlines only. */
  filled?: boolean
  /** In units of the drawing. */
  strokeWidth?: number
  /** Width and height at once. A number is normalised, a text such as "100%" is not. */
  size?: number | string
  width?: number | string
  height?: number | string
  style?: StyleProp<ViewStyle>
  svgTestID?: string
}

const sized = (size: number | string) => (typeof size === 'number' ? normalizeSize(size) : size)

/** Readers skip a picture: the control or text around it says what it means. The browser goes by the second. */
export const decoration = { ...inert(true), 'aria-hidden': true }

/** Makes an icon of a drawing. What is fixed here stays so, whatever the icon's user asks for. */
export function createSvg(xml: string, fixed: IconProps = {}): ComponentType<IconProps> {
  // Read once, when it is first drawn: a list of products draws hundreds of stars.
  let drawing: JsxAST | null | undefined
  const read = () => (drawing ??= parse(xml))
  return function Icon(props) {
    const {
      color = Colours.BODY,
      filled,
      strokeWidth = 2,
      size,
      width,
      height,
      style,
      svgTestID,
    } = { ...props, ...fixed }
    return (
      <SvgAst
        ast={read()}
        // All in here: beside it nothing else counts, and without it the text would be copied into an attribute.
        override={{
          width: sized(size ?? width ?? 20),
          height: sized(size ?? height ?? 20),
          stroke: color,
          strokeWidth,
          fill: filled ? color : 'none',
          style,
          testID: svgTestID,
          ...decoration,
        }}
      />
    )
  }
}
