import type { RefreshControlProps as NativeProps } from 'react-native'

export type RefreshControlProps = NativeProps & { accessibilityLabel: string }
