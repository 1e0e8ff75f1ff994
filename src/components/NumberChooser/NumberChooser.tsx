/*
 * Shows a number between a minus and a plus button and reports presses to the caller. It holds no
 * number of its own: a press calls a handler, and the display changes once the caller passes a new
 * value. Each new value also has to reach people who cannot see it, so the number sits in a live
 * region and is passed to the announcement hook as well, which covers iPhones.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { MinusIcon } from '../icons/MinusIcon'
import { PlusIcon } from '../icons/PlusIcon'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type NumberChooserProps = {
  /**
   * Null, undefined and 0 all show as 0.
   */
  value?: number | null
  /**
   * Has no upper limit here: the button stays enabled at any value, so the caller must ignore
   * presses beyond its maximum.
   */
  onIncrease: () => void
  onDecrease: () => void
  containerTestId?: string
  /**
   * Stands in for the bare number when it is read out, for example to add a unit. It should
   * contain the current value, or a change would go unheard.
   */
  valueAccessibilityLabel?: string
  valueAccessibilityHint?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Shared by both icons, so that the two buttons come out equally large.
 */
const ICON_SIZE = 22
/** Makes the buttons as large as a finger needs them. */
const TOUCH_MARGIN = 3

/**
 * The automatic left margin pushes the chooser to the right end of its row. The value's minimum
 * width keeps the buttons from shifting when the number gains a digit, as from 9 to 10.
 */
const sheet = createStyles({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 'auto',
    borderWidth: BORDER_WIDTH,
    borderRadius: BorderRadius.MEDIUM,
    borderColor: { light: Colours.LIGHT_GREY, dark: Colours.DARK_GREY },
  },
  button: { padding: Spacing.S },
  value: { minWidth: normalizeSize(34), textAlign: 'center' },
})

/** Steps a number up and down. The caller enforces the limits. */
export function NumberChooser(props: NumberChooserProps) {
  const { value, onIncrease, onDecrease, containerTestId, style } = props
  const styles = useStyles(sheet)
  const interactive = useColour(Colours.INTERACTIVE)
  // The minus icon takes this colour while its button is disabled.
  const off = useColour({ light: Colours.LIGHT_GREY, dark: Colours.DARK_GREY })
  // True for a missing value, 0 and 1, false from 2 up. Decreasing therefore stops at 1, and the
  // last step to 0 cannot be made with this button.
  const isLowest = !value || value === 1
  // Goes with the live region below, which iPhones do not support. The fallback to the number
  // applies when the label is null or undefined; an empty label is passed on as it is.
  useAnnouncement(props.valueAccessibilityLabel ?? `${value || 0}`, false)
  return (
    <View testID={containerTestId} style={[styles.container, style]}>
      <Touchable
        touchableTestId="number-chooser-decrease-touchable"
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Decrease quantity`}
        accessibilityHint={translateTemplate`Decreases the value`}
        disabled={isLowest}
        hitSlop={TOUCH_MARGIN}
        onPress={onDecrease}
        style={styles.button}
      >
        <MinusIcon
          svgTestID="number-chooser-decrease-icon"
          size={ICON_SIZE}
          color={isLowest ? off : interactive}
        />
      </Touchable>
      <LiveRegion
        testID="number-chooser-label"
        accessible
        accessibilityLabel={props.valueAccessibilityLabel}
        accessibilityHint={props.valueAccessibilityHint}
      >
        <Text fontStyle={FontStyle.LARGE} textTestId="number-chooser-label-text" style={styles.value}>
          {value || 0}
        </Text>
      </LiveRegion>
      <Touchable
        touchableTestId="number-chooser-increase-touchable"
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Increase quantity`}
        accessibilityHint={translateTemplate`Increases the value`}
        hitSlop={TOUCH_MARGIN}
        onPress={onIncrease}
        style={styles.button}
      >
        <PlusIcon svgTestID="number-chooser-increase-icon" size={ICON_SIZE} color={interactive} />
      </Touchable>
    </View>
  )
}
