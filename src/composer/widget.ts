import type { ReactNode } from 'react'
import type { WidgetMeta } from '@/analytics/composerEvents'
import type { ResolvedValues, WidgetNode } from './layout'

/** What the renderer gives to every widget. Properties come from outside: each widget checks what it reads. */
export type WidgetProps<Properties = Record<string, unknown>> = {
  meta: WidgetMeta
  testID: string
  properties?: Partial<Properties>
  translations?: WidgetNode['translations']
  resolveParamValues?: ResolvedValues
  /** The node's own children, drawn already. */
  children?: ReactNode
}
