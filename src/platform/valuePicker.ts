import { Platform } from 'react-native'

export { Picker as ValuePicker } from '@react-native-picker/picker'

/** iOS shows a picker as a wheel; Android and browsers open a list from a field. */
export const isWheel = Platform.OS === 'ios'
