import type { WidgetNode } from '../../src/composer/layout'
import type { WidgetKey } from '../../src/composer/registry'

/** A widget as pages write it: with the data that it shows, and without what follows from its place. */
export type Node = {
  name: WidgetKey
  properties?: Record<string, unknown>
  children?: Content[]
  translations?: WidgetNode['translations']
  /** By the names under which the widget looks for them. */
  data?: Record<string, unknown>
}

/** What is not for this shopper, site or season is left out. */
export type Content = Node | false | undefined

export const widget =
  <Properties extends object>(name: WidgetKey) =>
  (properties: Properties, ...children: Content[]): Node => ({
    name,
    properties: properties as Record<string, unknown>,
    children,
  })

/** For a widget without properties of its own. */
export const holder =
  (name: WidgetKey) =>
  (...children: Content[]): Node => ({ name, children })

export type Colours = { light?: string; dark?: string }
