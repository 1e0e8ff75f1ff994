/*
 * Renders one suggested place as a pressable row with a pin icon, and hands the place's
 * coordinates back to the caller on a press.
 */
import { Keyboard } from 'react-native'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { LocationPinIcon } from '../icons/LocationPinIcon'
import { SimpleListRow } from '../SimpleListRow/SimpleListRow'
import { Text } from '../Text/Text'

type LocalitiesSuggestionItemProps = {
  text: string
  latitude: number
  longitude: number
  /**
   * Latitude comes first. Both are plain numbers, so the compiler would not notice a swap.
   */
  onSelect(latitude: number, longitude: number): void
}

export function LocalitiesSuggestionItem({
  text,
  latitude,
  longitude,
  onSelect,
}: LocalitiesSuggestionItemProps) {
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <SimpleListRow
      listRowTestId="localities-suggestion-item"
      Icon={<LocationPinIcon color={interactive} />}
      onPress={() => {
        // The keyboard is told to close before the caller reacts to the choice.
        Keyboard.dismiss()
        onSelect(latitude, longitude)
      }}
    >
      <Text textTestId="localities-suggestion-item-label">{text}</Text>
    </SimpleListRow>
  )
}
