import { isValidElement, type ReactNode } from 'react'
import type { WidgetNode } from './layout'
import type { WidgetKey } from './registry'

const acting: string[] = ['modal', 'redirect', 'events'] satisfies WidgetKey[]

const holdsActing = ({ name, children = [] }: WidgetNode): boolean =>
  acting.includes(name) || children.some(holdsActing)

/** Whether a rendered node is, or holds, a widget that has to work before anybody scrolls to it. */
export function actsUnseen(child: ReactNode): boolean {
  const node = isValidElement<{ widgetData?: WidgetNode }>(child) && child.props.widgetData
  return Boolean(node && holdsActing(node))
}
