import { useState } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { isWheel, pickerLabel, ValuePicker } from '@/platform/valuePicker'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BorderRadius, BORDER_WIDTH, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontStyleSheet } from '@/theme/typeScale'

export type PickerProps = {
  value: string
  options: { value: string; label: string }[]
  onChange?: (value: string) => void
  /** Called when a finger touches an iPhone's wheel or lets it go. `onChange` follows once the wheel rests. */
  onTurn?: () => void
  accessibilityLabel?: string
  pickerTestId?: string
}

const sheet = createStyles({
  field: {
    marginHorizontal: SPACING_OUTSIDE,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.BORDER,
    borderRadius: BorderRadius.MEDIUM,
  },
  value: {
    height: 48,
    paddingHorizontal: Spacing.S,
    borderWidth: 0,
    // Moves a browser's arrow away from the edge.
    borderRightWidth: Spacing.S,
    borderColor: 'transparent',
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: 'transparent',
    color: Colours.DYNAMIC_TEXT_BLACK,
  },
})

/** The system's own way to choose one value of a list. */
export function Picker({ value, options, onChange, accessibilityLabel, pickerTestId, ...rest }: PickerProps) {
  const styles = useStyles(sheet)
  const itemStyle = useStyles(FontStyleSheet)[FontStyle.LARGE]
  const chosenColour = useColour(Colours.INTERACTIVE)
  const otherColour = useColour({ light: Colours.DARK_GREY, dark: Colours.LIGHT_GREY })
  const chosen = options.find((option) => option.value === value)
  // If an iPhone's wheel lost its blank row, it would load the others anew, and a finger that turns it just then may end the app.
  const [startsBlank] = useState(!chosen)
  const hasBlank = !chosen || (isWheel && startsBlank)
  // This gesture keeps a surrounding drawer from taking drags that begin here. A wheel wins the drag without help.
  const onTurn = isWheel ? rest.onTurn : undefined
  const hold = Gesture.Pan().enabled(!isWheel)
  return (
    <GestureDetector gesture={hold}>
      <View onTouchStart={onTurn} onTouchEnd={onTurn} onTouchCancel={onTurn} style={!isWheel && styles.field}>
        <ValuePicker
          mode="dialog"
          selectedValue={value}
          onValueChange={(picked) => picked && onChange?.(String(picked))}
          accessibilityLabel={pickerLabel(accessibilityLabel, chosen?.label)}
          testID={pickerTestId}
          itemStyle={itemStyle}
          style={!isWheel && [itemStyle, styles.value]}
        >
          {/* Otherwise the first option would look chosen, and choosing it would be no change. */}
          {hasBlank && <ValuePicker.Item label="" value={chosen ? '' : value} />}
          {options.map((option) => (
            <ValuePicker.Item
              key={`${option.label}-${option.value}`}
              label={option.label}
              value={option.value}
              color={option.value === value ? chosenColour : otherColour}
              testID={`${pickerTestId}-item`}
            />
          ))}
        </ValuePicker>
      </View>
    </GestureDetector>
  )
}
