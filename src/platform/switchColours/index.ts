import type { SwitchProps } from 'react-native'

/** Switched off it has the system's colour. */
export const switchColours = (on: string): SwitchProps => ({ trackColor: { true: on } })
