import { RefreshControl as NativeControl } from 'react-native'
import type { RefreshControlProps } from './types'

export const RefreshControl = (props: RefreshControlProps) => <NativeControl {...props} />
