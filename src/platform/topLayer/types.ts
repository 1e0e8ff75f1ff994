import type { PropsWithChildren } from 'react'

export type TopLayerProps = PropsWithChildren<{
  /** Keeps screen readers inside the layer. */
  isModal?: boolean
}>
