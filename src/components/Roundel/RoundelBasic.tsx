import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { ChevronRightIcon } from '../icons/ChevronRightIcon'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type RoundelBasicProps = {
  text?: string
  /** The colour of the fill and the border. It overrides `style`. */
  color?: string | ColourPair
  /** Makes the pill pressable and adds a chevron. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
  accessibilityHint?: string
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderRadius: BorderRadius.SMALL,
    borderWidth: BORDER_WIDTH,
  },
  text: { textAlign: 'center' },
  chevron: { flexShrink: 0, marginLeft: Spacing.XS },
})

/** A small filled pill. */
export function RoundelBasic(props: RoundelBasicProps) {
  const { text, color = Colours.PROMOTION, onPress } = props
  const colour = useColour(color)
  return (
    <Touchable
      touchableTestId="roundel-basic"
      // A pill that is no button lets presses through to the tile that it lies on, and is read as a part of it.
      accessible={Boolean(onPress)}
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      disabled={!onPress}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={[styles.pill, props.style, { backgroundColor: colour, borderColor: colour }]}
    >
      {!!text && (
        <Text
          textTestId="roundel-basic-text"
          fontStyle={FontStyle.EXTRA_SMALL}
          display="light"
          style={[styles.text, props.textStyle]}
        >
          {text}
        </Text>
      )}
      {onPress && (
        <ChevronRightIcon
          svgTestID="roundel-basic-icon"
          size={16}
          strokeWidth={2.5}
          color={Colours.WHITE}
          style={styles.chevron}
        />
      )}
    </Touchable>
  )
}
