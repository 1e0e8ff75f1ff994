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

/** Without this, a long text beside the icon would shrink it in browsers. */
const whole = { flexShrink: 0 } as const

const sized = (size: number | string) => (typeof size === 'number' ? normalizeSize(size) : size)

/**
 * Hides a picture from screen readers, as the control or text around it gives its meaning. Browsers use `aria-hidden`.
 */
export const decoration = { ...inert(true), 'aria-hidden': true }

/** Makes an icon component from an SVG text. The `fixed` props override whatever the caller passes. */
export function createSvg(xml: string, fixed: IconProps = {}): ComponentType<IconProps> {
  // The SVG is parsed once, on first render, because a product list renders hundreds of stars.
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
        // All props go in `override`: other props are ignored beside it, and without it the SVG text would become an
        // attribute.
        override={{
          width: sized(size ?? width ?? 20),
          height: sized(size ?? height ?? 20),
          stroke: color,
          strokeWidth,
          fill: filled ? color : 'none',
          style: [whole, style],
          testID: svgTestID,
          ...decoration,
        }}
      />
    )
  }
}
