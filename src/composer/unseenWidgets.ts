import { isValidElement, type ReactNode } from 'react'
import type { WidgetNode } from './layout'
import { Events } from './widgets/Events/Events'
import { Modal } from './widgets/Modal/Modal'
import { Redirect } from './widgets/Redirect/Redirect'

/** The widgets that have to work before anybody scrolls to them. A page mounts them at once. */
export const unseenWidgets = {
  events: () => Events,
  modal: () => Modal,
  redirect: () => Redirect,
}

const holdsUnseen = ({ name, children = [] }: WidgetNode): boolean =>
  Object.hasOwn(unseenWidgets, name) || children.some(holdsUnseen)

/** Whether a rendered node is, or holds, such a widget. */
export function actsUnseen(child: ReactNode): boolean {
  const node = isValidElement<{ widgetData?: WidgetNode }>(child) && child.props.widgetData
  return Boolean(node && holdsUnseen(node))
}
