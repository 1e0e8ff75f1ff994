/*
 * Renders a price, preceded by the struck-through earlier price if it has been reduced. One
 * comparison decides both whether the earlier price appears and whether the current one takes the
 * promotion colour, so the two cannot disagree. The visible texts come from `formatAsPrice`, and
 * the spoken labels put the same formatted amounts into sentences.
 */
import { View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, FontStyleSheet } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'
import { spokenEarlierPrice, spokenPrice } from './spokenPrice'

export type PriceLabelProps = {
  /**
   * Null or undefined never counts as reduced, but is still handed to the formatter.
   */
  children?: number | null
  /** Shown struck through, but only when the price is lower. */
  wasPrice?: number | null
  size?: 'extraSmall' | 'small' | 'medium' | 'large'
  /**
   * Only `horizontal` sets a row. Left out, the prices stack as with `vertical`.
   */
  direction?: 'horizontal' | 'vertical'
  /**
   * Left out, it follows the theme: `light` in dark mode, otherwise `dark`.
   */
  display?: TextProps['display']
  /** The style of both prices. It cannot change the colour of a reduced price. */
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Identifies the current price. The earlier one gets the same ID with `-was-price` added.
   */
  textTestId?: string
} & Pick<ViewProps, 'accessibilityElementsHidden' | 'importantForAccessibility'>

const fontStyles = {
  extraSmall: FontStyle.BUTTON,
  small: FontStyle.LARGE,
  medium: FontStyle.EXTRA_LARGE,
  large: FontStyle.HEADING_THREE,
}

const sheet = createStyles({
  horizontal: { flexDirection: 'row', flexWrap: 'wrap' },
  was: {
    marginRight: Spacing.XS,
    color: Colours.MEDIUM_GREY,
    textDecorationLine: 'line-through',
    textDecorationStyle: 'solid',
    textDecorationColor: Colours.MEDIUM_GREY,
  },
  price: { textAlign: 'left' },
  reduced: { color: Colours.PROMOTION },
})

/**
 * Later styles win, so the order in the current price's list matters: the readable base colour,
 * then the caller's style, then the promotion colour.
 */
export function PriceLabel(props: PriceLabelProps) {
  const { children: price, wasPrice, size = 'medium', display, style, textTestId } = props
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  // The smallest size uses the style of buttons' labels, which are white and centred.
  const colour = useStyles(FontStyleSheet)[display ?? (isDark ? 'light' : 'dark')]
  // The price must be strictly lower: 20 against 22 is reduced, 22 against 22 is not. A price of 0
  // can be reduced, while a `wasPrice` of 0, null or undefined never leads to a reduction.
  const isReduced = typeof price === 'number' && Boolean(wasPrice && price < wasPrice)
  const fontStyle = fontStyles[size]
  // `accessible` makes the container a single stop for screen readers instead of one for each
  // price.
  return (
    <View
      testID="price-label-container"
      accessible
      aria-hidden={props.accessibilityElementsHidden}
      importantForAccessibility={props.importantForAccessibility ?? 'yes'}
      style={[props.direction === 'horizontal' && styles.horizontal, props.containerStyle]}
    >
      {isReduced && (
        <Text
          fontStyle={fontStyle}
          textTestId={textTestId && `${textTestId}-was-price`}
          accessibilityLabel={spokenEarlierPrice(wasPrice)}
          accessibilityHint={translateTemplate`This is the old price of this product`}
          style={[styles.price, styles.was, style]}
        >
          {formatAsPrice(wasPrice)}
        </Text>
      )}
      <Text
        fontStyle={fontStyle}
        textTestId={textTestId}
        accessibilityLabel={spokenPrice(price)}
        accessibilityHint={translateTemplate`This is the current price of this product`}
        style={[styles.price, colour, style, isReduced && styles.reduced]}
      >
        {formatAsPrice(price)}
      </Text>
    </View>
  )
}
