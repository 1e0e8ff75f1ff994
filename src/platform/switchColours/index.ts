import type { SwitchProps } from 'react-native'

/** The switch keeps the system's colour while it is off. */
export const switchColours = (on: string): SwitchProps => ({ trackColor: { true: on } })
