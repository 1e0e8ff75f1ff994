import type { WidgetNode } from '../../src/composer/layout'
import type { WidgetKey } from '../../src/composer/registry'

/** A widget as a page declares it: with its data, but without the values that follow from its position. */
export type Node = {
  name: WidgetKey
  properties?: Record<string, unknown>
  children?: Content[]
  translations?: WidgetNode['translations']
  /** The keys are the names under which the widget looks for its data. */
  data?: Record<string, unknown>
}

/** A page writes `false` or `undefined` for a widget that this shopper, site or season does not get. */
export type Content = Node | false | undefined

export const widget =
  <Properties extends object>(name: WidgetKey) =>
  (properties: Properties, ...children: Content[]): Node => ({
    name,
    properties: properties as Record<string, unknown>,
    children,
  })

/** Declares a widget that has children but no properties. */
export const holder =
  (name: WidgetKey) =>
  (...children: Content[]): Node => ({ name, children })

export type Colours = { light?: string; dark?: string }
