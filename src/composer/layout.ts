/** What the layout service sends for a page: a tree of widgets, and the data that it found for them. */
export type Layout = {
  name: string
  widgets: WidgetNode[]
  resolveParamValues?: ResolvedValues
}

export type ResolvedValues = Record<string, { data: unknown }>

export type WidgetNode = {
  /** Keeps a widget, and its state, over a refetch. */
  uuid: string
  /** A key of the registry, letter by letter. */
  name: string
  properties?: Record<string, unknown>
  children?: WidgetNode[]
  /** By namespace, then by key. */
  translations?: Record<string, Record<string, string>>
  /** Which of the layout's values the widget gets, by the name under which it looks for them. */
  resolveParamRefs?: Record<string, string>
}
