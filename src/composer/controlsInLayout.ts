import type { WidgetNode } from './layout'
import type { WidgetKey } from './registry'

/** These widgets take no presses, unless a layout gives them a link or an action. */
const quiet: string[] = [
  'background',
  'card',
  'cardlist',
  'container',
  'events',
  'icontext',
  'iconwidget',
  'image',
  'list',
  'localizedtext',
  'logo',
  'redirect',
  'row',
  'scrollview',
  'spacing',
  'text',
  'title',
] satisfies WidgetKey[]

/** Whether a widget is a control or contains one. */
export const hasControl = ({ name, properties, children = [] }: WidgetNode): boolean =>
  !quiet.includes(name) || Boolean(properties?.link || properties?.action) || children.some(hasControl)

/** These widgets are no higher than their children. */
const wrappers: string[] = ['container', 'events', 'redirect'] satisfies WidgetKey[]

/** Whether a widget takes too little room to keep the touch areas of two controls apart. */
export const isThin = ({ name, properties, children = [] }: WidgetNode): boolean =>
  name === 'spacing'
    ? ['XXS', 'XS', 'S'].includes(String(properties?.size))
    : wrappers.includes(name) && children.every(isThin)

const apart: string[] = ['footer', 'modal', 'scrollview'] satisfies WidgetKey[]

/** Whether the widget is a part of the page or a window by itself, and not close below the widget before it. */
export const standsApart = (name: string): boolean => apart.includes(name)
