import type { ReactNode } from 'react'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { TextInput } from '../TextInput/TextInput'
import { Touchable } from '../Touchable/Touchable'

type FauxFormInputProps = {
  value?: string
  onPress?: () => void
  /** At the end of the field. */
  Icon?: ReactNode
  fauxFormTestId?: string
}

/** Looks like a text field, but opens something. */
export function FauxFormInput({ value, onPress, Icon, fauxFormTestId: id }: FauxFormInputProps) {
  const backgroundColor = useColour(Colours.BACKGROUND)
  // A disabled field's text colour is meant for a different background.
  const color = useColour({ light: Colours.DARK, dark: Colours.LIGHT })
  return (
    <Touchable
      accessibilityRole="button"
      // A field inside a button does not give the button an accessible name.
      accessibilityLabel={value}
      activeOpacity={1}
      touchableTestId={`${id}-touchable`}
      onPress={() => onPress?.()}
      style={{ flexGrow: 1 }}
    >
      <TextInput
        disabled
        value={value}
        Icon={Icon}
        iconOrder="end"
        inputTestId={id}
        accessibilityLabel={translateTemplate`Text input field`}
        style={{ flexGrow: 0, backgroundColor }}
        inputStyle={{ color }}
      />
    </Touchable>
  )
}
