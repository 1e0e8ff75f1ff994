import { Platform } from 'react-native'

export { Picker as ValuePicker } from '@react-native-picker/picker'

/** iOS shows a picker as a wheel; Android and browsers open a list from a field. */
export const isWheel = Platform.OS === 'ios'

/** Returns the label of a picker. TalkBack reads it instead of the chosen value, so it has to contain both. */
export const pickerLabel = (label: string | undefined, chosen: string | undefined) =>
  Platform.OS === 'android' && label && chosen ? `${label}, ${chosen}` : label
