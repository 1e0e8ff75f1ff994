import type { PropsWithChildren } from 'react'

export type TopLayerProps = PropsWithChildren<{
  /** Screen readers stay in it. */
  isModal?: boolean
}>
