import type { TopLayerProps } from './types'

export const TopLayer = ({ children }: TopLayerProps) => children
