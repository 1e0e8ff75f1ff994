import type { ReactNode } from 'react'
import type { WidgetMeta } from '@/analytics/composerEvents'
import type { ResolvedValues, WidgetNode } from './layout'

/**
 * The props that the renderer passes to every widget. Properties come from the backend, so each widget checks what it
 * reads.
 */
export type WidgetProps<Properties = Record<string, unknown>> = {
  meta: WidgetMeta
  testID: string
  properties?: Partial<Properties>
  translations?: WidgetNode['translations']
  resolveParamValues?: ResolvedValues
  /** The node's children, already rendered. */
  children?: ReactNode
}
